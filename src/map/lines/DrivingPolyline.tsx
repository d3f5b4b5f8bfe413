import { useMemo } from 'react'

import { ArcBuilder } from '@quillon/geometry/ArcBuilder'
import type { Point } from '@quillon/geometry/geoJson'

import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { BorderedPolyline } from './BorderedPolyline'
import { getPolylineStrokeWidth } from './getPolylineStrokeWidth'
import { lineStringToCoords } from '../camera/conversions'

type Props = { renderPolyline: boolean; pickupLocation: Point; dropoffLocation: Point }

/** A drive whose streets aren't known yet. */
export function DrivingPolyline({ renderPolyline, pickupLocation, dropoffLocation }: Props) {
  const arc = useMemo(
    () => lineStringToCoords(ArcBuilder.buildArc(pickupLocation, dropoffLocation)),
    [pickupLocation, dropoffLocation],
  )
  return (
    renderPolyline && (
      <BorderedPolyline
        coordinates={arc}
        strokeWidth={getPolylineStrokeWidth()}
        strokeColor={ThemeColors.contentSecondary}
      />
    )
  )
}
