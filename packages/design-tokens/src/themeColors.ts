/*
 * Builds the light and dark theme sets, in which each token maps to a colour from the palette or a
 * CSS shadow. The tables hold palette names or parts of them; buildSet joins these with the token
 * names, looks the shades up and gathers them in one record. Later tables overwrite earlier ones,
 * so the order of its steps matters. At the end it keeps just the names in ThemeColorTokenNames,
 * so a new token has to be listed there and covered by a table for both themes.
 */
import { Palette, type PaletteColor } from './palette'
import { ThemeColorTokenNames, type ThemeColorToken } from './tokenNames'

/**
 * The values are finished CSS strings, no longer palette names.
 */
export type ThemeColorSet = Readonly<Record<ThemeColorToken, string>>

/** Each family draws its twelve colours from one hue. */
const familyHues = {
  interactive: 'blue',
  brand: 'purple',
  positive: 'green',
  negative: 'red',
  warning: 'yellow',
  accentBlue: 'blue',
  accentGreen: 'green',
  accentRed: 'red',
  accentYellow: 'yellow',
  accentPurple: 'purple',
  accentCoolGray: 'coolGray',
  accentGray: 'gray',
} as const

/**
 * Token suffixes, matched by position with the shade lists: index 0 adds nothing, 1 adds Hover, 2
 * Active and 3 Disabled. Reordering them would hand colours to the wrong states without a compile
 * error.
 */
const states = ['', 'Hover', 'Active', 'Disabled'] as const

/** Steps of the family's hue for the states plain, hover and active, then the colour when disabled. */
const scheme = {
  light: {
    Primary: ['50', '55', '60', 'gray30'],
    LowContrast: ['10', '20', '25', 'gray10'],
    HighContrast: ['70', '80', '90', 'gray50'],
  },
  dark: {
    Primary: ['40', '30', '25', 'gray50'],
    LowContrast: ['70', '60', '55', 'gray70'],
    HighContrast: ['10', '20', '25', 'gray40'],
  },
} as const

/**
 * Full palette names, since the steps vary by family: light positive starts at green40, light
 * warning at yellow30. Families that aren't listed, such as brand and negative, get no Secondary
 * tokens. Both themes must list the same families, or one set would lack colours.
 */
const secondaries = {
  light: {
    positive: ['green40', 'green50', 'green55', 'gray30'],
    warning: ['yellow30', 'yellow40', 'yellow50', 'gray30'],
    accentGreen: ['green40', 'green50', 'green55', 'gray30'],
    accentYellow: ['yellow30', 'yellow40', 'yellow50', 'gray30'],
    accentCoolGray: ['coolGray40', 'coolGray50', 'coolGray55', 'gray30'],
    accentGray: ['gray40', 'gray50', 'gray55', 'gray25'],
  },
  dark: {
    positive: ['green30', 'green20', 'green10', 'gray50'],
    warning: ['yellow30', 'yellow20', 'yellow10', 'gray30'],
    accentGreen: ['green30', 'green25', 'green20', 'gray50'],
    accentYellow: ['yellow30', 'yellow20', 'yellow10', 'gray30'],
    accentCoolGray: ['coolGray30', 'coolGray20', 'coolGray10', 'gray50'],
    accentGray: ['gray50', 'gray20', 'gray10', 'gray30'],
  },
} as const

/** Tokens with the states plain, hover and active. */
const backgrounds = {
  light: {
    backgroundPrimary: ['white', 'coolGray05', 'coolGray10'],
    backgroundSecondary: ['coolGray05', 'coolGray10', 'coolGray20'],
    backgroundTertiary: ['coolGray10', 'coolGray20', 'coolGray25'],
    backgroundInvertedPrimary: ['gray90', 'gray80', 'gray70'],
    backgroundInvertedSecondary: ['black', 'gray95', 'gray90'],
    backgroundInvertedTertiary: ['gray70', 'gray60', 'gray55'],
  },
  dark: {
    backgroundPrimary: ['gray90', 'gray80', 'gray70'],
    backgroundSecondary: ['black', 'gray95', 'gray90'],
    backgroundTertiary: ['gray70', 'gray60', 'gray55'],
    backgroundInvertedPrimary: ['white', 'coolGray05', 'coolGray10'],
    backgroundInvertedSecondary: ['coolGray05', 'coolGray10', 'coolGray20'],
    backgroundInvertedTertiary: ['coolGray10', 'coolGray20', 'coolGray25'],
  },
} as const

/**
 * Spread into both themes, so these tokens look the same on light and dark.
 */
const vehicleStatus = {
  vehicleStatusBlack: 'black',
  vehicleStatusWhite: 'coolGray05',
  vehicleStatusGray: 'gray50',
  vehicleStatusRed: 'red50',
  vehicleStatusYellow: 'yellow30',
  vehicleStatusBlue: 'blue50',
  vehicleStatusGreen: 'green40',
  vehicleStatusGlassPrimary: 'black',
  vehicleStatusGlassSecondary: 'white',
  vehicleStatusHeadlights: 'white',
} as const

/**
 * Tokens that follow no scheme, each with one palette name. The dark table also repeats six names
 * that the scheme has already filled and wins because it is applied later: dark interactivePrimary
 * ends as blue30 instead of blue40, while its Disabled token stays gray50.
 */
const singles = {
  light: {
    ...vehicleStatus,
    contentPrimary: 'coolGray90',
    contentSecondary: 'coolGray55',
    contentTertiary: 'gray50',
    contentInvertedPrimary: 'white',
    contentInvertedSecondary: 'coolGray30',
    contentInvertedTertiary: 'coolGray40',
    borderPrimary: 'coolGray10',
    borderSecondary: 'coolGray30',
    focusOutline: 'coolGray90',
    focusOutlineInverted: 'white',
  },
  dark: {
    ...vehicleStatus,
    contentPrimary: 'white',
    contentSecondary: 'coolGray30',
    contentTertiary: 'gray40',
    contentInvertedPrimary: 'coolGray90',
    contentInvertedSecondary: 'coolGray60',
    contentInvertedTertiary: 'gray50',
    borderPrimary: 'black',
    borderSecondary: 'gray60',
    focusOutline: 'white',
    focusOutlineInverted: 'gray90',
    // One step lighter than the scheme, for contrast on the dark background.
    interactivePrimary: 'blue30',
    interactivePrimaryHover: 'blue25',
    interactivePrimaryActive: 'blue20',
    accentBluePrimary: 'blue30',
    accentBluePrimaryHover: 'blue25',
    accentBluePrimaryActive: 'blue20',
  },
} as const

/**
 * With no offset and no blur, a spread of 1px draws a thin outline instead of a soft shadow.
 */
const ring = `0px 0px 0px 1px ${Palette.gray80}`

/** CSS box shadows, read by web pages only. */
const shadows = {
  light: {
    boxShadow:
      '0px 2px 8px rgba(27, 0, 82, 0.06), 0px 2px 4px rgba(27, 0, 82, 0.06), 0px 1px 2px rgba(27, 0, 82, 0.06), 0px 1px 1px rgba(27, 0, 82, 0.06), 0px 0px 0.5px 0.5px rgba(27, 0, 82, 0.06)',
    boxShadowStrong:
      '0px 4px 16px rgba(27, 0, 82, 0.06), 0px 2px 4px rgba(27, 0, 82, 0.06), 0px 2px 4px rgba(27, 0, 82, 0.06), 0px 2px 2px rgba(27, 0, 82, 0.06), 0px 1px 2px rgba(27, 0, 82, 0.06), 0px 1px 1px rgba(27, 0, 82, 0.06), 0px 0px 0.5px rgba(27, 0, 82, 0.06)',
    boxShadowStronger:
      '0px 0px 0.5px 0.5px #1B005214, 0px 1px 1px 0px #1B005214, 0px 1px 2px 0px #1B005214, 0px 2px 4px 0px #1B005214, 0px 2px 8px 0px #1B00521F, 0px 4px 24px 0px #1B005229, 0px 4px 64px 0px #1B00522E, 0px 8px 96px 0px #1B00523D',
  },
  dark: { boxShadow: ring, boxShadowStrong: ring, boxShadowStronger: ring },
}

/**
 * Fills one record table by table, then cuts it down to the token list. For the light theme, brand
 * with LowContrast turns the steps 10, 20, 25 and gray10 into purple10 for brandLowContrast,
 * purple20 for its Hover, purple25 for its Active and gray10 for its Disabled token.
 */
function buildSet(kind: 'light' | 'dark'): ThemeColorSet {
  const colors: Record<string, string> = {}
  // The cast is needed because names are joined at run time. It also hides a misspelt shade from
  // the compiler: the lookup then gives undefined, and the token has no colour.
  const set = (token: string, color: string) => (colors[token] = Palette[color as PaletteColor])

  for (const [family, hue] of Object.entries(familyHues)) {
    for (const [contrast, steps] of Object.entries(scheme[kind])) {
      const [plain, hover, active, disabled] = steps
      // The first three entries are steps that need the hue in front; the last is already a full
      // palette name, so disabled tokens are gray in each family.
      const shades = [`${hue}${plain}`, `${hue}${hover}`, `${hue}${active}`, disabled]
      shades.forEach((color, index) => set(`${family}${contrast}${states[index]}`, color))
    }
  }
  for (const [family, shades] of Object.entries<readonly string[]>(secondaries[kind])) {
    shades.forEach((color, index) => set(`${family}Secondary${states[index]}`, color))
  }
  // These lists have three shades, so the loop stops before the Disabled suffix.
  for (const [token, shades] of Object.entries(backgrounds[kind])) {
    shades.forEach((color, index) => set(`${token}${states[index]}`, color))
  }
  // Has to run after the scheme loop, or the dark overrides would be replaced by the scheme's
  // darker blues.
  for (const [token, color] of Object.entries(singles[kind])) set(token, color)
  // Shadows are complete CSS values rather than palette names, so they are copied in without the
  // lookup that set performs.
  Object.assign(colors, shadows[kind])

  // Takes its keys and their order from the token list, so a name that the tables produce but the
  // list lacks is dropped. A listed name without a colour stays as a key with the value undefined,
  // which the cast conceals from the compiler.
  return Object.fromEntries(
    ThemeColorTokenNames.map((token) => [token, colors[token]]),
  ) as ThemeColorSet
}

export const LightThemeColors = buildSet('light')
export const DarkThemeColors = buildSet('dark')
