import { Platform } from 'react-native'

/** Android's map draws a picture of a marker's body at its start, and shows only that. */
export const areMarkersPictures = Platform.OS === 'android'
