import { StyleSheet, View } from 'react-native'

import { HapticPressable } from '@/design-system/pressables/HapticPressable'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

type Props = { title: string; subtitle?: string; selected: boolean; onPress: () => void }

/** One of the amounts to choose from. */
export function OptionButton({ title, subtitle, selected, onPress }: Props) {
  const color = selected ? 'contentInvertedPrimary' : 'contentPrimary'
  return (
    <HapticPressable
      accessibilityRole="radio"
      aria-checked={selected}
      onPress={onPress}
      style={styles.button}
    >
      <View style={[styles.face, selected && styles.selected]}>
        <Text variant="headingXXSmall" color={color} textCenter>
          {title}
        </Text>
        {subtitle ? (
          <Text variant="bodySmall" color={color} textCenter>
            {subtitle}
          </Text>
        ) : null}
      </View>
    </HapticPressable>
  )
}

const styles = StyleSheet.create({
  button: { flexGrow: 1, minWidth: 80 },
  face: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 64,
    padding: 8,
    borderRadius: 12,
    backgroundColor: ThemeColors.interactiveLowContrast,
  },
  selected: { backgroundColor: ThemeColors.interactivePrimary },
})
