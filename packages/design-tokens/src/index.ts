export { Palette, type PaletteColor } from './palette'
export { DarkThemeColors, LightThemeColors, type ThemeColorSet } from './themeColors'
export { ThemeColorTokenNames, type ThemeColorToken } from './tokenNames'
export * from './web'
