import { GtfsAlertSeverity } from '@quillon/gtfs-client/vocabulary/alert'

import { ThemeColors } from '../theme/ThemeColors'

/** Badges on these would have no visible edge in their own colour. */
export const DEFAULT_BACKGROUND_COLORS_FOR_DEFAULT_BORDER = [
  'transparent',
  '#FFF',
  '#FFFF',
  '#FFFFFF',
  'white',
]

/** How strongly the eye takes each channel. */
const channelWeights = [0.299, 0.587, 0.114]

function isLight(color: string) {
  const digits = color.slice(1)
  const full = digits.length < 6 ? digits.replace(/./g, '$&$&') : digits
  const brightness = channelWeights.reduce(
    (sum, weight, index) => sum + weight * parseInt(full.slice(2 * index, 2 * index + 2), 16),
    0,
  )
  return brightness >= 128
}

const { contentPrimary, contentInvertedPrimary } = ThemeColors
/** In a dark edition the primary texts are the light ones. */
const [darkText, lightText] = isLight(contentPrimary)
  ? [contentInvertedPrimary, contentPrimary]
  : [contentPrimary, contentInvertedPrimary]

/** A colour that can be read on a route's own one. */
export function getRouteTextColor(
  textColor?: string | null,
  background: string = ThemeColors.contentSecondary,
): string {
  if (textColor) return textColor
  if (background === 'transparent') return contentPrimary
  return isLight(background) ? darkText : lightText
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
