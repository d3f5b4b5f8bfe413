/*
 * Pins down how an edition's theme file turns into colours and which slips in it are reported. The
 * helper theme wraps a set of variants in an otherwise valid file, so that a case fails only for
 * what its variants contain. The last table covers applyOpacity, which works on single colours and
 * needs no theme.
 */
import { DarkThemeColors, LightThemeColors } from '@quillon/design-tokens/themeColors'

import { applyOpacity } from './applyOpacity'
import { findThemeFault } from './findThemeFault'
import { ThemeHelper } from './ThemeHelper'

const light = { base: 'light', overrides: {} }
const theme = (variants: object) => ({ baseColor: '#0062FF', palette: [], variants })

test.each([
  ['no theme file', undefined],
  ['a file without palette', { baseColor: '#0062FF', variants: { default: light } }],
  ['no variant of that name', theme({ other: light })],
  ['another variant is broken', theme({ default: light, other: { base: 'blue', overrides: {} } })],
])('%s gives the light colours', (_case, file) => {
  expect(ThemeHelper.getThemeVariant(file, 'default')).toEqual(LightThemeColors)
})

// getThemeVariant takes "teal" as it is, although findThemeFault would report this file.
test('a variant lays its overrides over its base, new names included', () => {
  const overrides = { contentPrimary: '#123456', ferry: 'teal' }
  const file = theme({ default: { base: 'dark', overrides } })
  expect(ThemeHelper.getThemeVariant(file, 'default')).toEqual({ ...DarkThemeColors, ...overrides })
})

// The misspelt base already fails the schema; the last two rows pass it and are caught by the loop
// over the overrides.
test.each([
  [{ base: 'light', overrides: { contentPrimary: '#123456' } }, undefined],
  [{ base: 'drak', overrides: {} }, /^variants.default.base: /],
  [{ base: 'dark', overrides: { contentPrimry: '#123456' } }, /"contentPrimry"/],
  [{ base: 'dark', overrides: { contentPrimary: '123456' } }, /"123456"/],
])('an agency that writes %j is told of the slip', (variant, fault) => {
  const found = findThemeFault(theme({ default: variant }))
  if (fault) expect(found).toMatch(fault)
  else expect(found).toBeUndefined()
})

// 0.05 * 255 is 12.75, which rounds to 13, hence 0D. Alphas of 2 and -1 are clamped to FF and 00,
// and an alpha already in the colour is replaced.
test.each([
  ['#1b0052', 0.05, '#1b00520D'],
  ['#1b0052', 2, '#1b0052FF'],
  ['#1b0052', -1, '#1b005200'],
  ['#1b005214', 0.5, '#1b005280'],
  ['#fff', 0.5, '#fff'],
])('%s at alpha %s is %s', (color, alpha, result) => {
  expect(applyOpacity(color, alpha)).toBe(result)
})
