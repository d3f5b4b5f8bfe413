/**
 * Here a marker's body is a live element, so later changes to it show.
 */
export const areMarkersPictures = false
