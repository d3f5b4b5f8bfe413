import { memo, type ComponentProps, type Ref } from 'react'
import { Text as PlatformText } from 'react-native'

import { drawnTextStyle, textStyleLayers, type TextLook } from './textStyle'
import { tokens, type TextToken } from './tokens'

export type TextProps = ComponentProps<typeof PlatformText> &
  Omit<TextLook, 'tokenNames' | 'style'> &
  Partial<Record<TextToken, boolean>> & { ref?: Ref<PlatformText> }

const isToken = (name: string): name is TextToken => Object.hasOwn(tokens, name)

/**
 * Every text of the app: its look comes from a variant, and from tokens in the order given. Most of
 * what a screen draws is texts, and most of them stay as they are while something beside them changes.
 */
export const Text = memo(function Text({
  variant = 'default',
  italic,
  color,
  style,
  accessibilityRole,
  allowFontScaling = true,
  maxFontSizeMultiplier = 2,
  ...rest
}: TextProps) {
  const tokenNames: TextToken[] = []
  const others: Record<string, unknown> = {}
  for (const [name, value] of Object.entries(rest)) {
    if (!isToken(name)) others[name] = value
    else if (value === true) tokenNames.push(name)
  }
  const isHeading = variant === 'header' || variant === 'disabledHeader'
  const layers = textStyleLayers({ variant, italic, color, tokenNames, style })
  return (
    <PlatformText
      accessibilityRole={accessibilityRole ?? (isHeading ? 'header' : undefined)}
      allowFontScaling={allowFontScaling}
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      {...others}
      style={drawnTextStyle(layers, allowFontScaling ? (maxFontSizeMultiplier ?? undefined) : 1)}
    />
  )
})
