import { GtfsAlertSeverity } from '@quillon/gtfs-client/vocabulary/alert'

import { applyColor } from '../theme/applyColor'
import { getContrast } from '../theme/getInk'
import { areAlike, isLight } from '../theme/isLight'
import { ThemeColors } from '../theme/ThemeColors'

/**
 * On these backgrounds a border of the same colour can't be seen, so the badge gets the default
 * one.
 */
export const DEFAULT_BACKGROUND_COLORS_FOR_DEFAULT_BORDER = [
  'transparent',
  '#FFF',
  '#FFFF',
  '#FFFFFF',
  'white',
]

const { contentPrimary, contentSecondary, contentInvertedPrimary, backgroundPrimary } = ThemeColors
/** In a dark edition the primary texts are the light ones. */
const [darkText, lightText] = isLight(contentPrimary)
  ? [contentInvertedPrimary, contentPrimary]
  : [contentPrimary, contentInvertedPrimary]

/** A route's colour for what is drawn on the page or the map. Many feeds have white where there is none. */
export function getRouteColor(color?: string | null): string {
  const own = applyColor(color, contentSecondary)
  return areAlike(own, backgroundPrimary) ? contentSecondary : own
}

/** What guidelines ask of texts. */
const readable = 4.5

/**
 * A colour that can be read on a route's own one. Many feeds have white texts, or black ones, whatever that is,
 * and none for what `getRouteColor` has in its place.
 */
export function getRouteTextColor(
  textColor?: string | null,
  background: string = contentSecondary,
): string {
  const ground = background === 'transparent' ? backgroundPrimary : background
  const usual = isLight(ground) ? darkText : lightText
  const enough = Math.min(readable, getContrast(usual, ground))
  return textColor && getContrast(textColor, ground) >= enough ? textColor : usual
}

type AlertColors = { iconColor: string; backgroundColor: string }

const informing: AlertColors = {
  iconColor: ThemeColors.interactivePrimary,
  backgroundColor: ThemeColors.interactiveLowContrast,
}
const alertColors: Readonly<Record<GtfsAlertSeverity, AlertColors>> = {
  [GtfsAlertSeverity.Severe]: {
    iconColor: ThemeColors.negativePrimary,
    backgroundColor: ThemeColors.negativeLowContrast,
  },
  [GtfsAlertSeverity.Warning]: {
    iconColor: ThemeColors.warningSecondary,
    backgroundColor: ThemeColors.warningLowContrast,
  },
  [GtfsAlertSeverity.Info]: informing,
  [GtfsAlertSeverity.Unknown]: informing,
}

export const getColorThemeForAlert = (
  severity: GtfsAlertSeverity | null,
): AlertColors | undefined => (severity === null ? informing : alertColors[severity])
