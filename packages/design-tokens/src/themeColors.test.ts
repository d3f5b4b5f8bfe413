/*
 * Checks that both themes cover the whole token list, then samples colours that come from
 * different tables.
 */
import { DarkThemeColors, LightThemeColors } from './themeColors'
import { ThemeColorTokenNames } from './tokenNames'

test('both sets give every token a colour', () => {
  // The sum is 144 family colours, 24 secondary, 18 background, 20 single and 3 shadows.
  expect(ThemeColorTokenNames).toHaveLength(209)
  for (const set of [LightThemeColors, DarkThemeColors]) {
    // A missing colour becomes an empty string and fails the pattern, so the failure names the
    // token. Shadows pass through their leading 0px.
    expect(ThemeColorTokenNames.filter((token) => !/^#|^0px/.test(set[token] ?? ''))).toEqual([])
  }
})

test.each([
  ['interactivePrimary', '#0062ff', '#75aeff'],
  ['negativeLowContrastActive', '#ffa3c2', '#c20041'],
  ['accentGraySecondaryDisabled', '#bdbdbd', '#adadad'],
  ['backgroundInvertedPrimaryHover', '#303030', '#f5f6fa'],
  ['brandPrimaryDisabled', '#adadad', '#707070'],
] as const)('%s is %s on light and %s on dark', (token, light, dark) => {
  expect([LightThemeColors[token], DarkThemeColors[token]]).toEqual([light, dark])
})
