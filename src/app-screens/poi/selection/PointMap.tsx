import { router } from 'expo-router'

import { routeBack } from '@/app-core/routing/navigation'
import { HomeMap } from '@/map/layers/home/HomeMap'

import { getObjectAt, openPoint, type PointOfInterestType } from './pointSelection'
import { useSelectPoint } from './useSelectPoint'

/**
 * The map of a screen about a point; a plain place has no type. Whatever is selected next takes the
 * screen's place, so that one step back leads to where the rider came from.
 */
export function PointMap({ type }: { type?: PointOfInterestType }) {
  const select = useSelectPoint((point) => {
    const object = getObjectAt(point)
    if (object?.type !== type) return openPoint(point, { replace: true })
    const [latitude, longitude] = point.coordinates
    router.setParams(
      // The router keeps parameters as they are given here, while the screen's schema expects
      // texts.
      object ? { id: object.objectId } : { latitude: `${latitude}`, longitude: `${longitude}` },
    )
  })
  return <HomeMap onPointSelected={(point) => (point ? select(point) : routeBack())} />
}
