import { createContext, useContext, useMemo, type ReactNode } from 'react'

import type { LiveNumber } from '@/device/live-number/types'

type MapPadding = {
  /** How much of the sheet is in sight, in points. */
  bottomSheetHeight?: Pick<LiveNumber, 'get'>
  /** The snap point at which the sheet last settled. */
  bottomSheetPosition?: number
  /** Counts until the sheet is measured, and below which it doesn't rest. */
  minBottomSheetHeight: number
  /** Whether the screen has a header and buttons over the map. */
  applyExtraPadding: boolean
  /** Of the header, in points, with the phone's own bar: large texts make it taller. */
  headerHeight: number
}

const MapPaddingContext = createContext<MapPadding>({
  minBottomSheetHeight: 0,
  applyExtraPadding: false,
  headerHeight: 0,
})

export const useMapPaddingContext = () => useContext(MapPaddingContext)

type Props = Partial<MapPadding> & { children: ReactNode }

/** Tells the layers of a screen how much of the map it leaves free. It goes into the map with them. */
export function MapPaddingProvider({
  children,
  bottomSheetHeight,
  bottomSheetPosition,
  minBottomSheetHeight = 0,
  applyExtraPadding = false,
  headerHeight = 0,
}: Props) {
  const padding = useMemo(
    () => ({
      bottomSheetHeight,
      bottomSheetPosition,
      minBottomSheetHeight,
      applyExtraPadding,
      headerHeight,
    }),
    [bottomSheetHeight, bottomSheetPosition, minBottomSheetHeight, applyExtraPadding, headerHeight],
  )
  return <MapPaddingContext.Provider value={padding}>{children}</MapPaddingContext.Provider>
}
