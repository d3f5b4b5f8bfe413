import { processColor } from 'react-native'

import { ThemeColorTokenNames, type ThemeColorToken } from '@quillon/design-tokens/tokenNames'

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
