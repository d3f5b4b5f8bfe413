import { Image, StyleSheet, View, type ViewStyle } from 'react-native'

import { controlRoles } from '@/design-system/accessibility/controlRoles'
import { Images } from '@/design-system/images/Images'
import { HapticPressable } from '@/design-system/pressables/HapticPressable'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

type Props = { selected: boolean; thumbsUp: boolean; onPress: (thumbsUp: boolean) => void }

const looks = {
  up: {
    selected: 'interactivePrimary',
    ground: 'interactiveLowContrast',
    ink: 'accentBluePrimary',
  },
  down: { selected: 'negativePrimary', ground: 'accentRedLowContrast', ink: 'accentRedPrimary' },
} as const

export function ThumbButton({ selected, thumbsUp, onPress }: Props) {
  const { accessibilityThumbsUp, accessibilityThumbsDown } = st.screens.review
  const look = looks[thumbsUp ? 'up' : 'down']
  return (
    <HapticPressable
      {...controlRoles.toggleButton(selected)}
      accessibilityLabel={thumbsUp ? accessibilityThumbsUp() : accessibilityThumbsDown()}
      onPress={() => onPress(thumbsUp)}
    >
      <View
        style={[
          styles.circle,
          { backgroundColor: ThemeColors[selected ? look.selected : look.ground] },
        ]}
      >
        <Image
          source={thumbsUp ? Images.thumbsUp : Images.thumbsDown}
          aria-hidden
          resizeMode="contain"
          tintColor={ThemeColors[selected ? 'contentInvertedPrimary' : look.ink]}
          style={styles.thumb}
        />
      </View>
    </HapticPressable>
  )
}

const styles = StyleSheet.create({
  circle: {
    width: 80,
    height: 80,
    borderRadius: 40,
    alignItems: 'center',
    justifyContent: 'center',
    // High contrast would take the ground from under the picture, which keeps its colour.
    forcedColorAdjust: 'none',
  } as ViewStyle,
  thumb: { width: 36, height: 36 },
})
