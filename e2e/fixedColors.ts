import { LightThemeColors } from '@quillon/design-tokens/themeColors'

/** Given colours that stand out less from their background than texts should, and what they belong to. */
export const fixedColors = [
  { text: LightThemeColors.interactivePrimaryDisabled, of: 'what is switched off' },
  { text: LightThemeColors.warningSecondary, of: 'a vehicle that comes early' },
  { text: LightThemeColors.accentCoolGraySecondary, of: 'the app’s version' },
  { text: '#00c2a2', of: 'how many of a station’s vehicles are electric' },
  { text: '#ffffff', on: '#3fae82', of: 'the pill that names the pickup' },
  { text: '#198168', on: '#e7f2ef', of: 'the time in that pill' },
]
