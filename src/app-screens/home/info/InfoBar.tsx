import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { GlyphIconWrapper, type GlyphName } from '@/design-system/icons/GlyphIconWrapper'
import { FocusPreservedHapticPressable } from '@/design-system/pressables/FocusPreservedHapticPressable'
import { Spinner } from '@/design-system/states/Spinner'
import { Text } from '@/design-system/text/Text'
import { Shadows } from '@/design-system/theme/fixedStyles'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { ImpactStyle } from '@/device/haptics/types'

type Props = {
  title: string
  subtitle?: string
  leftSlot?: ReactNode
  isDisabled?: boolean
  isLoading?: boolean
  /** At its end: what a press does. */
  icon?: GlyphName
  onPress: () => void
}

/** A notice above the home sheet that leads on. */
export const InfoBar = ({
  title,
  subtitle,
  leftSlot,
  isDisabled = false,
  isLoading = false,
  icon = 'chevron-right',
  onPress,
}: Props) => (
  <FocusPreservedHapticPressable
    isDisabled={isDisabled}
    aria-busy={isLoading}
    haptic={isDisabled ? undefined : ImpactStyle.Light}
    onPress={isDisabled ? undefined : onPress}
    style={[styles.bar, isDisabled && styles.disabled]}
  >
    {leftSlot && <View style={styles.left}>{leftSlot}</View>}
    <View style={styles.texts}>
      <Text variant="bodyMedium" color="contentInvertedPrimary">
        {title}
      </Text>
      {subtitle ? (
        <Text variant="bodySmall" color="contentInvertedPrimary">
          {subtitle}
        </Text>
      ) : null}
    </View>
    <View style={styles.end}>
      {isLoading ? (
        <Spinner color={ThemeColors.contentInvertedPrimary} />
      ) : (
        <GlyphIconWrapper icon={icon} size={16} color={ThemeColors.contentInvertedPrimary} />
      )}
    </View>
  </FocusPreservedHapticPressable>
)

const styles = StyleSheet.create({
  bar: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 16,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: ThemeColors.interactivePrimary,
    ...Shadows.default,
  },
  disabled: { backgroundColor: ThemeColors.interactivePrimaryDisabled },
  left: { marginRight: 20 },
  texts: { flex: 1 },
  end: {
    width: 14,
    height: 14,
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: 16,
  },
})
