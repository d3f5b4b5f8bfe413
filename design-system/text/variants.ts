import { StyleSheet } from 'react-native'

import { tokens } from './tokens'
import { ThemeColors } from '../theme/ThemeColors'

/** The type scale. */
export const variants = StyleSheet.create({
  default: { ...tokens.s16, ...tokens.fontNormal, color: ThemeColors.contentPrimary },
  header: { ...tokens.s21, ...tokens.fontBold, color: ThemeColors.contentPrimary },
  disabledHeader: {
    ...tokens.s21,
    ...tokens.fontBold,
    color: ThemeColors.interactivePrimaryDisabled,
  },
  lgSecondary: { ...tokens.s18, ...tokens.fontNormal, color: ThemeColors.contentTertiary },
  secondary: { ...tokens.s16, ...tokens.fontNormal, color: ThemeColors.contentTertiary },
  smSecondary: { ...tokens.s14, ...tokens.fontNormal, color: ThemeColors.contentTertiary },
  xsSecondary: { ...tokens.s12, ...tokens.fontNormal, color: ThemeColors.contentTertiary },
  title: { ...tokens.s24, ...tokens.fontBold, color: ThemeColors.contentPrimary },
  formTitle: { ...tokens.s21, ...tokens.fontBold, color: ThemeColors.contentPrimary },
  negativeFormTitle: { ...tokens.s21, ...tokens.fontBold, color: ThemeColors.negativePrimary },
  xlInteractive: { ...tokens.s21, ...tokens.fontNormal, color: ThemeColors.interactivePrimary },
  lgInteractive: { ...tokens.s18, ...tokens.fontNormal, color: ThemeColors.interactivePrimary },
  interactive: { ...tokens.s16, ...tokens.fontNormal, color: ThemeColors.interactivePrimary },
  smInteractive: { ...tokens.s14, ...tokens.fontNormal, color: ThemeColors.interactivePrimary },
  xsInteractive: { ...tokens.s12, ...tokens.fontNormal, color: ThemeColors.interactivePrimary },
  footer: { ...tokens.s14, ...tokens.fontNormal, color: ThemeColors.contentPrimary },
  screenTitle: { ...tokens.s18, ...tokens.w500, ...tokens.textCenter },
  lgScreenTitle: { ...tokens.s21, ...tokens.fontBold, color: ThemeColors.contentPrimary },
  upperCaseTitle: {
    ...tokens.s14,
    ...tokens.fontBold,
    color: ThemeColors.contentPrimary,
    ...tokens.upper,
  },
  positive: { ...tokens.s16, ...tokens.fontNormal, color: ThemeColors.positivePrimary },
  negative: { ...tokens.s16, ...tokens.fontNormal, color: ThemeColors.negativePrimary },
  smNegative: { ...tokens.s14, ...tokens.fontNormal, color: ThemeColors.negativePrimary },
  negativeHighContrast: {
    ...tokens.s16,
    ...tokens.fontNormal,
    color: ThemeColors.negativeHighContrast,
  },
  disabled: { ...tokens.s16, ...tokens.fontNormal, color: ThemeColors.interactivePrimaryDisabled },
  smDisabled: {
    ...tokens.s14,
    ...tokens.fontNormal,
    color: ThemeColors.interactivePrimaryDisabled,
  },
  inverted: { ...tokens.s16, ...tokens.fontNormal, color: ThemeColors.contentInvertedPrimary },
  smInverted: { ...tokens.s14, ...tokens.fontNormal, color: ThemeColors.contentInvertedPrimary },
  bodyXSmall: { fontSize: 12, lineHeight: 19.68, fontFamily: 'Inter-400' },
  bodySmall: { fontSize: 14, lineHeight: 19.6, fontFamily: 'Inter-500' },
  bodySmallBold: { fontSize: 14, lineHeight: 19.6, fontFamily: 'Inter-700' },
  bodyMedium: { fontSize: 16, lineHeight: 24, fontFamily: 'Inter-500' },
  bodyMediumBold: { fontSize: 16, lineHeight: 24, fontFamily: 'Inter-700' },
  bodyLarge: { fontSize: 18, lineHeight: 24.12, fontFamily: 'Inter-500' },
  bodyLargeBold: { fontSize: 18, lineHeight: 24.12, fontFamily: 'Inter-700' },
  headingXXSmall: { fontSize: 18, lineHeight: 23.58, fontFamily: 'Inter-700' },
  headingXSmall: { fontSize: 20, lineHeight: 26, fontFamily: 'Inter-700' },
  headingSmall: { fontSize: 24, lineHeight: 28.32, fontFamily: 'Inter-700' },
  headingMedium: { fontSize: 28, lineHeight: 32.48, fontFamily: 'Inter-700' },
  headingLarge: { fontSize: 32, lineHeight: 36.48, fontFamily: 'Inter-700' },
  headingXLarge: { fontSize: 36, lineHeight: 40.32, fontFamily: 'Inter-700' },
})

export type TextVariant = keyof typeof variants
