import { StyleSheet, View } from 'react-native'

import { glyphCodes } from '@/design-system/icons/glyphCodes'
import { GlyphIconWrapper, type GlyphName } from '@/design-system/icons/GlyphIconWrapper'
import { AnimatedRow } from '@/design-system/motion/listAnimations'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { MarkerEnteringAnimation } from './MarkerEnteringAnimation'
import { SMALL_PIN_ICON_HEIGHT } from './pinSizes'
import { SelectionPin, SelectionPinVariant } from './SelectionPin'

type Props = {
  icon?: GlyphName | null
  isFocused?: boolean
}

/** Stands a small pin with its tip on the point. */
export const smallPinOffset = { x: 0, y: -SMALL_PIN_ICON_HEIGHT / 2 }

/** A small square with an icon, or a pin with the same icon when it matters more. */
export function FocusableMarker({ icon, isFocused = false }: Props) {
  // A newer platform may name icons that this font doesn't have.
  const shownIcon = icon && icon in glyphCodes ? icon : 'bus'
  if (isFocused) return <SelectionPin variant={SelectionPinVariant.Small} icon={shownIcon} />
  return (
    <View style={styles.touchArea}>
      <AnimatedRow entering={MarkerEnteringAnimation} style={styles.square}>
        <GlyphIconWrapper icon={shownIcon} size={14} color={ThemeColors.contentInvertedPrimary} />
      </AnimatedRow>
    </View>
  )
}

const styles = StyleSheet.create({
  touchArea: { padding: 12 },
  square: {
    alignItems: 'center',
    padding: 2,
    borderRadius: 4,
    backgroundColor: ThemeColors.contentPrimary,
  },
})
