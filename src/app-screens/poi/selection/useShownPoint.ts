import { useEffect, useRef } from 'react'

import type { Position } from '@quillon/geometry/geoJson'

import { useMapPinContext } from '@/map/pin/MapPinProvider'

import type { PointOfInterestType } from './pointSelection'

/** Marks a screen's point again for a rider who returns to it, or who came by a link. */
export function useShownPoint(
  [longitude, latitude]: Position,
  object?: { objectId: string; type: PointOfInterestType },
) {
  const { setMapPin } = useMapPinContext()
  const point = useRef({ latitude, longitude, ...object })
  useEffect(() => setMapPin((pin) => pin ?? point.current), [setMapPin])
}
