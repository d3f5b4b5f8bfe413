import type { ThemeColorToken } from '@quillon/design-tokens/tokenNames'

export const baseSizeStyles = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 12,
} as const

export const sizes = {
  small: {
    button: { minHeight: 40, paddingVertical: 10, paddingHorizontal: 16 },
    label: { fontSize: 14, lineHeight: 20 },
  },
  medium: {
    button: { minHeight: 48, paddingVertical: 12, paddingHorizontal: 16 },
    label: { fontSize: 16, lineHeight: 24 },
  },
  large: {
    button: { minHeight: 60, paddingVertical: 10, paddingHorizontal: 16 },
    label: { fontSize: 18, lineHeight: 24.12 },
  },
}
export type ButtonSize = keyof typeof sizes

export const spinnerSizes = { small: 16, medium: 20, large: 24 }

type Look = {
  background: ThemeColorToken
  pressed: ThemeColorToken
  disabled: ThemeColorToken
  label: ThemeColorToken
  disabledLabel: ThemeColorToken
}

const look = (
  background: ThemeColorToken,
  pressed: ThemeColorToken,
  disabled: ThemeColorToken,
  label: ThemeColorToken,
  disabledLabel: ThemeColorToken,
): Look => ({ background, pressed, disabled, label, disabledLabel })

/** The spinner of a loading button has the label's colour. */
export const variants = {
  primary: look(
    'interactivePrimary',
    'interactivePrimaryHover',
    'interactivePrimaryDisabled',
    'contentInvertedPrimary',
    'contentInvertedPrimary',
  ),
  secondary: look(
    'interactiveLowContrast',
    'interactiveLowContrastHover',
    'interactivePrimaryDisabled',
    'interactiveHighContrast',
    'contentInvertedPrimary',
  ),
  primaryDanger: look(
    'negativePrimary',
    'negativePrimaryHover',
    'negativePrimaryDisabled',
    'contentInvertedPrimary',
    'contentInvertedPrimary',
  ),
  secondaryDanger: look(
    'negativeLowContrast',
    'negativeLowContrastHover',
    'negativeLowContrastDisabled',
    'negativeHighContrast',
    'contentTertiary',
  ),
  tertiary: look(
    'backgroundPrimary',
    'interactiveLowContrast',
    'backgroundPrimary',
    'interactivePrimary',
    'interactivePrimaryDisabled',
  ),
  tertiaryAlternate: look(
    'backgroundSecondary',
    'interactiveLowContrast',
    'backgroundSecondary',
    'interactivePrimary',
    'interactivePrimaryDisabled',
  ),
  tertiaryDanger: look(
    'backgroundPrimary',
    'negativeLowContrast',
    'backgroundPrimary',
    'negativePrimary',
    'negativePrimaryDisabled',
  ),
}
export type ButtonVariant = keyof typeof variants
