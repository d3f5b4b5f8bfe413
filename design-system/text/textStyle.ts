import { StyleSheet, type StyleProp, type TextStyle } from 'react-native'

import type { ThemeColorToken } from '@quillon/design-tokens/tokenNames'

import { textEnlargement } from '@/device/font-scale'

import { tokens, type TextToken } from './tokens'
import { variants, type TextVariant } from './variants'
import { faceWeightOf } from '../fonts/faceWeight'
import { ThemeColors } from '../theme/ThemeColors'

const fixed = StyleSheet.create({
  base: { fontFamily: 'Inter-500', color: ThemeColors.contentPrimary },
  italic: { fontStyle: 'italic' },
  semiBoldFace: { fontFamily: 'Inter-600', fontWeight: 'normal' },
  boldFace: { fontFamily: 'Inter-700', fontWeight: 'normal' },
  /** Browsers would sooner let a long word leave the screen than break it, where a text may shrink. */
  shrinking: { minWidth: 0 },
})

export type TextLook = {
  variant?: TextVariant
  italic?: boolean
  color?: ThemeColorToken
  tokenNames?: readonly TextToken[]
  style?: StyleProp<TextStyle>
}

/** The layers of a text's style; a later one wins. */
export const textStyleLayers = (look: TextLook): StyleProp<TextStyle>[] => [
  fixed.base,
  variants[look.variant ?? 'default'],
  look.italic && fixed.italic,
  look.color !== undefined && { color: ThemeColors[look.color] },
  ...(look.tokenNames ?? []).map((name) => tokens[name]),
  look.style,
]

/**
 * The face that holds a heavy weight. Each registered family holds one weight only, and Android falls
 * back to the system's own font when another one is asked of it.
 */
function heavyFaceOf({ fontFamily, fontWeight }: TextStyle) {
  if (!fontFamily?.startsWith('Inter-')) return undefined
  const weight = fontWeight === 'bold' ? 700 : Number(fontWeight)
  if (weight >= 700) return fixed.boldFace
  return weight === 600 ? fixed.semiBoldFace : undefined
}

/** Sizes where the platform doesn't enlarge texts by itself. */
function enlarge({ fontSize, lineHeight }: TextStyle, factor: number): TextStyle {
  return {
    ...(fontSize && { fontSize: fontSize * factor }),
    ...(lineHeight && { lineHeight: lineHeight * factor }),
  }
}

/** What the platform is given to draw `layers` in the right face and at the reader's size. */
export function drawnTextStyle(layers: StyleProp<TextStyle>[], largest = 2): StyleProp<TextStyle> {
  const style = StyleSheet.flatten(layers)
  const heavyFace = heavyFaceOf(style)
  const factor = Math.min(textEnlargement, largest || Infinity)
  return [
    Boolean(style.flex || style.flexShrink) && fixed.shrinking,
    layers,
    heavyFace,
    faceWeightOf(heavyFace?.fontFamily ?? style.fontFamily),
    factor !== 1 && enlarge(style, factor),
  ]
}
