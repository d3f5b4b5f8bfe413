/*
 * Exposes theme tokens in two forms: as `var(--name)` references that the browser resolves, and as
 * concrete colours looked up at run time. The references follow whatever theme the page's CSS
 * applies, while a looked-up colour is a snapshot that must be read again after a theme switch.
 */
import { DarkThemeColors, LightThemeColors } from './themeColors'
import { ThemeColorTokenNames, type ThemeColorToken } from './tokenNames'

export const ThemeGradientsTokenNames = ['ai'] as const
export type ThemeGradientToken = (typeof ThemeGradientsTokenNames)[number]

const gradients: Record<ThemeGradientToken, string> = {
  ai: 'linear-gradient(90deg, #e1e0ff 50%, #ffccd4 75%, #ffc757 100%)',
}
export const LightThemeGradients = gradients
export const DarkThemeGradients = gradients

export const WebColors = LightThemeColors
export const WebGradients = LightThemeGradients

export const THEME_HTML_ATTRIBUTE = 'data-theme'
export const ColorTheme = { Light: 'light', Dark: 'dark' } as const
export const ThemeSetting = { Light: 0, Dark: 1, Auto: 2 } as const

export const ThemeTokensHelper = {
  // The cast restores the literal key names that `Object.fromEntries` loses, so `['ai']` gives a
  // typed `{ ai: 'var(--ai)' }`.
  toCSSVars: <Name extends string>(names: readonly Name[]) =>
    Object.fromEntries(names.map((name) => [name, `var(--${name})`])) as Record<Name, string>,

  /** The token that a text such as "var(--brandPrimary)" refers to. */
  toThemeToken: (text: string): string | undefined => /var\(--([^)]*)\)/.exec(text)?.[1],
}

export const ThemeColorVars = ThemeTokensHelper.toCSSVars(ThemeColorTokenNames)
export const ThemeGradientVars = ThemeTokensHelper.toCSSVars(ThemeGradientsTokenNames)

export function getThemeColorValue(token: ThemeColorToken): string {
  // Needs a DOM at call time. A missing attribute reads as null and, like any value except 'dark',
  // selects the light colours.
  const theme = document.documentElement.getAttribute(THEME_HTML_ATTRIBUTE)
  return (theme === ColorTheme.Dark ? DarkThemeColors : LightThemeColors)[token]
}

export const MagmaGradient = [
  '#FED396',
  '#FFA873',
  '#F97D60',
  '#E95662',
  '#C93F73',
  '#A3317E',
  '#7E2481',
  '#59167E',
  '#341067',
  '#130C33',
] as const

export function getRandomColor(): string {
  const digits = '0123456789ABCDEF'
  // `Math.random()` stays below 1, so the index runs from 0 to 15.
  const draw = () => digits.charAt(Math.floor(Math.random() * digits.length))
  return `#${Array.from({ length: 6 }, draw).join('')}`
}
