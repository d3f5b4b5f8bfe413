import { StyleSheet } from 'react-native'

import { useButtonRow } from '@/design-system/buttons/useButtonRow'
import { GlyphIconWrapper, type GlyphIcon } from '@/design-system/icons/GlyphIconWrapper'
import {
  FocusPreservedHapticPressable,
  type FocusPreservedHapticPressableProps,
} from '@/design-system/pressables/FocusPreservedHapticPressable'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

type Props = Pick<FocusPreservedHapticPressableProps, 'accessibilityHint' | 'onPress'> & {
  icon: GlyphIcon
  title: string
  /* What screen readers say in place of the title. Browsers have no values of buttons. */
  label: string
  value?: string
  isDisabled?: boolean
  hasError?: boolean
}

/** One setting of the trip, which opens its own step. */
export function FooterAction({
  icon,
  title,
  label,
  value,
  isDisabled = false,
  hasError = false,
  ...rest
}: Props) {
  const { share } = useButtonRow()
  const color = isDisabled
    ? ThemeColors.interactivePrimaryDisabled
    : hasError
      ? ThemeColors.negativeHighContrast
      : ThemeColors.contentPrimary
  return (
    <FocusPreservedHapticPressable
      accessibilityRole="button"
      {...rest}
      aria-label={[label, value].filter(Boolean).join(', ')}
      isDisabled={isDisabled}
      preserveFocus
      style={[styles.action, share, hasError && !isDisabled && styles.wrong]}
    >
      <GlyphIconWrapper icon={icon} size={16} color={color} scaleWithFont maxFontScale={1.5} />
      <Text variant="bodySmall" style={[styles.title, { color }]}>
        {title}
      </Text>
    </FocusPreservedHapticPressable>
  )
}

const styles = StyleSheet.create({
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 4,
    borderRadius: 8,
  },
  wrong: { backgroundColor: ThemeColors.negativeLowContrast },
  title: { flexShrink: 1 },
})
