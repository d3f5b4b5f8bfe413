import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

import { isOnDemand, isWalk } from '../rules/optionLegKinds'
import type { OptionLeg } from '../rules/TripOptionRecord'

export const MODE_ICON_SIZE_PX = 16
export const MODE_FONT_SIZE_PT = 14

export const TagSize = defineEnum(['full', 'compact'])
export type TagSize = EnumValue<typeof TagSize>

/** The width of a tag that shows a line number of three characters. */
export const getMinRouteNameTagWidth = () => 58

/** Whether a leg's name has room beside its picture. */
export function getTagSize(width: number, availableWidth: number, leg: OptionLeg): TagSize {
  const isLine = !isWalk(leg) && !isOnDemand(leg)
  const isCut = isLine && (leg.routeShortName ?? '').length > 3 && width < getMinRouteNameTagWidth()
  return isCut || width > availableWidth ? TagSize.Compact : TagSize.Full
}
