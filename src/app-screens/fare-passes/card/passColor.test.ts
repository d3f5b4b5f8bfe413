import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { getPassColor } from './passColor'

test.each([
  ['var(--accentBluePrimary)', ThemeColors.accentBluePrimary],
  ['VAR(--accentGreenPrimary)', ThemeColors.accentGreenPrimary],
  ['#0d7a5f', '#0d7a5f'],
  ['var(--toString)', ThemeColors.interactivePrimary],
  ['', ThemeColors.interactivePrimary],
  ['red, url(https://elsewhere.example/pixel.png)', ThemeColors.interactivePrimary],
])('a pass of the colour "%s"', (text, color) => {
  expect(getPassColor(text)).toBe(color)
})
