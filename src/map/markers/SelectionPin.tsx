/*
 * Draws a pin shape with a glyph on top, in one of two sizes. The variant picks a row of `sizes`,
 * which sets the box, the shape that fills it and the glyph's default size. The shape is laid out
 * absolutely, so only the glyph takes part in the centring. Whether the pin fades in depends on
 * `MarkerEnteringAnimation`.
 */
import { StyleSheet, View, type ViewProps } from 'react-native'

import type { EnumValue } from '@quillon/schema/defineEnum'

import { GlyphIconWrapper, type GlyphIcon } from '@/design-system/icons/GlyphIconWrapper'
import { SvgIcon } from '@/design-system/icons/SvgIcon'
import { SvgIconWrapper } from '@/design-system/icons/SvgIconWrapper'
import { AnimatedRow } from '@/design-system/motion/listAnimations'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { MarkerEnteringAnimation } from './MarkerEnteringAnimation'
import {
  PIN_ICON_HEIGHT,
  PIN_ICON_WIDTH,
  SMALL_PIN_ICON_HEIGHT,
  SMALL_PIN_ICON_WIDTH,
} from './pinSizes'
import { useDataType } from './useDataType'

export const SelectionPinVariant = { Small: 'small', Large: 'large' } as const
export type SelectionPinVariant = EnumValue<typeof SelectionPinVariant>

export type SelectionPinProps = ViewProps & {
  icon?: GlyphIcon
  iconColor?: string
  pinColor?: string
  variant?: SelectionPinVariant
  /** Instead of the variant's own. */
  iconSize?: number
}

/** The margin lifts the icon into the pin's round head. */
const sizes = {
  large: { width: PIN_ICON_WIDTH, height: PIN_ICON_HEIGHT, icon: 24, iconMargin: 8 },
  small: { width: SMALL_PIN_ICON_WIDTH, height: SMALL_PIN_ICON_HEIGHT, icon: 17, iconMargin: 6 },
}

/** Marks a chosen point with its tip, which is at the middle of its lower edge. */
export function SelectionPin({
  icon = 'circle',
  iconColor = ThemeColors.contentInvertedPrimary,
  pinColor = ThemeColors.contentPrimary,
  variant = SelectionPinVariant.Large,
  iconSize,
  style,
  ...rest
}: SelectionPinProps) {
  // `sizes` is a constant outside the component, so the memoised row changes only with the
  // variant.
  const size = useDataType(variant, sizes)
  const { width, height } = size
  return (
    <AnimatedRow
      entering={MarkerEnteringAnimation}
      {...rest}
      style={[styles.pin, { width, height }, style]}
    >
      <View style={StyleSheet.absoluteFill}>
        <SvgIconWrapper
          icon={SvgIcon.SelectionPin}
          widthFixed={width}
          heightFixed={height}
          fill={pinColor}
        />
      </View>
      <GlyphIconWrapper
        icon={icon}
        size={iconSize ?? size.icon}
        color={iconColor}
        style={{ marginBottom: size.iconMargin }}
      />
    </AnimatedRow>
  )
}

/**
 * Centring counts the glyph's margin: a glyph 24 high with a margin of 8 in a box of 57 leaves
 * 12.5 above and 20.5 below, so it sits 4 above the middle.
 */
const styles = StyleSheet.create({
  pin: { alignItems: 'center', justifyContent: 'center' },
})
