import { useEffect, useRef } from 'react'

import { useSafeAreaInsetsWithDefault } from '@/design-system/layout/useSafeAreaInsetsWithDefault'
import type { MapCoordinate } from '@/device/map-view/types'
import { OsType, platformKind } from '@/device/platform-kind'

import { useMapPaddingContext } from './MapPaddingProvider'
import { useLayoutMap } from '../../layout/useLayoutMap'
import { EmptyPadding, ExtraPadding, getEdgePadding } from '../../ride/framing'
import type { RideEnds } from '../../ride/rideEnds'

/** Of the header over the map at its usual size, which lies lower on some phones. */
const usualHeaderHeight = 32 + (platformKind === OsType.Android ? 48 : 0)
/** A pin stands above its place, higher than the usual edge of the map. */
const pinMargin = 24

const toKey = (coordinates: readonly MapCoordinate[]) =>
  coordinates
    .map(({ latitude, longitude }) => `${latitude.toFixed(6)},${longitude.toFixed(6)}`)
    .join()

type Options = { skip?: boolean; applyExtraPadding?: boolean }

/**
 * Keeps the places in the part of the map that the sheet leaves free. Options are loaded anew all the
 * time: the camera only moves for other places, or when the sheet rests elsewhere.
 */
export function useMapFitToCoords(
  coordinates: readonly MapCoordinate[],
  ride?: Partial<RideEnds> | null,
  { skip = false, ...options }: Options = {},
) {
  const mapController = useLayoutMap()
  const { top } = useSafeAreaInsetsWithDefault()
  const context = useMapPaddingContext()
  const { bottomSheetHeight, bottomSheetPosition, minBottomSheetHeight, headerHeight } = context
  const { applyExtraPadding = context.applyExtraPadding } = options
  const lastFit = useRef<string>(undefined)

  useEffect(() => {
    if (skip) return
    const sheetHeight = Math.max(bottomSheetHeight?.get() ?? 0, minBottomSheetHeight)
    const fit = [toKey(coordinates), bottomSheetPosition, sheetHeight, headerHeight].join()
    if (fit === lastFit.current) return
    lastFit.current = fit

    const extraPadding = applyExtraPadding
      ? { ...ExtraPadding, top: Math.max(top + usualHeaderHeight, headerHeight + pinMargin) }
      : { ...EmptyPadding, top: top + pinMargin }
    mapController.current?.fitToCoordinates(coordinates, {
      edgePadding: getEdgePadding(ride, { bottomSheetHeight: sheetHeight, extraPadding }),
      animated: true,
    })
  }, [
    coordinates,
    ride,
    skip,
    applyExtraPadding,
    bottomSheetHeight,
    bottomSheetPosition,
    minBottomSheetHeight,
    headerHeight,
    top,
    mapController,
  ])
}
