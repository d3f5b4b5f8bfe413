import type { Point } from '@quillon/geometry/geoJson'

import { useSetMapPin } from '@/map/pin/MapPinProvider'

/** Pins a place for as long as no marker of a favourite shows where it is. */
export function useFavoritePin({ coordinates }: Point) {
  const setMapPin = useSetMapPin()
  const [longitude, latitude] = coordinates
  return (isFavorite: boolean) => setMapPin(isFavorite ? undefined : { latitude, longitude })
}
