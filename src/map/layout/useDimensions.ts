import { useWindowDimensions } from 'react-native'

import { OsType, platformKind } from '@/device/platform-kind'

export const DESKTOP_MIN_WIDTH = 1024
export const DESKTOP_SIDEBAR_WIDTH = 400

/** The window, and whether the sheet stands beside the map in it: never in a phone's layout. */
export function useDimensions() {
  const dimensions = useWindowDimensions()
  const isDesktop = platformKind === OsType.Web && dimensions.width >= DESKTOP_MIN_WIDTH
  return { dimensions, isDesktop }
}
