import { StyleSheet } from 'react-native'

import type { SearchLocationType } from '@/app-core/routing/tripVocabulary'
import { controlRoles } from '@/design-system/accessibility/controlRoles'
import { InputBorder } from '@/design-system/inputs/InputBorder'
import { FocusPreservedHapticPressable } from '@/design-system/pressables/FocusPreservedHapticPressable'
import { Text } from '@/design-system/text/Text'
import { insetFocusRing } from '@/design-system/theme/fixedStyles'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { useFontScale } from '@/device/font-scale'

import { EndGlyph, getPrompt, joinedCorners } from './searchEnds'

type Props = {
  type: SearchLocationType
  value?: string
  isFocused: boolean
  onPress: (type: SearchLocationType) => void
}

/** Looks like the search's field for an end of the trip, and leads there. */
export function SearchPressable({ type, value, isFocused, onPress }: Props) {
  const prompt = getPrompt(type)
  // Large texts need more room, which must leave the pin in sight.
  const isEnlarged = useFontScale() > 1
  return (
    <InputBorder
      isFocused={isFocused}
      disableAnimation
      borderStyle={joinedCorners(type)}
      style={[styles.box, joinedCorners(type)]}
    >
      <FocusPreservedHapticPressable
        {...controlRoles.spokenValue(prompt, value)}
        onPress={() => onPress(type)}
        style={styles.button}
      >
        <EndGlyph type={type} />
        <Text
          variant="bodyMedium"
          color={value ? 'contentPrimary' : 'contentSecondary'}
          numberOfLines={isEnlarged && isFocused ? 2 : 1}
          style={styles.value}
        >
          {value || prompt}
        </Text>
      </FocusPreservedHapticPressable>
    </InputBorder>
  )
}

const styles = StyleSheet.create({
  box: { borderRadius: 12, backgroundColor: ThemeColors.backgroundPrimary },
  button: {
    minHeight: 55,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 12,
    ...insetFocusRing,
  },
  value: { flexShrink: 1 },
})
