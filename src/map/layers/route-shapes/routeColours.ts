import { applyColor } from '@/design-system/theme/applyColor'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

type Colour = string | null | undefined

export const getRouteColour = (colour: Colour) => applyColor(colour, ThemeColors.contentSecondary)

/** Of what is written on that colour. */
export const getRouteTextColour = (colour: Colour) =>
  applyColor(colour, ThemeColors.contentInvertedPrimary)
