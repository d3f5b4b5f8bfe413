import { processColor } from 'react-native'

import { ThemeColorTokenNames, type ThemeColorToken } from '@quillon/design-tokens/tokenNames'

import { getInk } from '@/design-system/theme/getInk'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

const isToken = (name: string): name is ThemeColorToken =>
  (ThemeColorTokenNames as readonly string[]).includes(name)

/** Reads "var(--accentBluePrimary)" as that colour of the edition; any other text stays as it is. */
export function parseColorFromCSSVar(text: string): string {
  const name = /var\(--([\w-]+)\)/i.exec(text)?.[1]
  return name !== undefined && isToken(name) ? ThemeColors[name] : text
}

/** Gradients are written as texts, so that nothing but a colour may come into one from outside. */
export function getPassColor(text: string): string {
  const color = parseColorFromCSSVar(text)
  return processColor(color) == null ? ThemeColors.interactivePrimary : color
}

/** What can be read on a pass: its colour is its own, in a dark edition too. */
export const getPassInk = (text: string) => getInk(getPassColor(text))

/** From the pass's colour away from that of its texts. It ends below the card. */
export function getPassGradient(text: string): string[] {
  const { contentPrimary, contentInvertedPrimary } = ThemeColors
  const takesSameInk = (color: string) => getInk(color) === getPassInk(text)
  const foot = [contentPrimary, contentInvertedPrimary].find(takesSameInk) ?? contentPrimary
  return [getPassColor(text), `${foot} 150%`]
}
