import { useIsFocused } from 'expo-router'
import { useEffect, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'

import { useAccessibilityAnnouncement } from '@/design-system/accessibility/useAccessibilityAnnouncement'
import { GlyphIconWrapper, type GlyphIcon } from '@/design-system/icons/GlyphIconWrapper'
import { useSafeAreaInsetsWithDefault } from '@/design-system/layout/useSafeAreaInsetsWithDefault'
import { PulsingColorView } from '@/design-system/motion/PulsingColorView'
import { FocusPreservedHapticPressable } from '@/design-system/pressables/FocusPreservedHapticPressable'
import { Text } from '@/design-system/text/Text'
import { insetFocusRing } from '@/design-system/theme/fixedStyles'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { ImpactStyle } from '@/device/haptics/types'

type Props = {
  isDisabled?: boolean
  title: string
  subtitle?: string
  /** Whether the title changes with the time: screen readers then tell each new one. */
  isMessageTimeBased?: boolean
  handleNavigateTrip: () => void
  icon?: GlyphIcon
  /** Address of a picture, instead of the icon. */
  image?: string | null
}

const colors = [ThemeColors.interactivePrimary, ThemeColors.interactivePrimaryActive] as const

/** Tells across the top of the map how the rider's trip stands, and leads to it. */
export function ActiveStatusBar({
  title,
  subtitle,
  isMessageTimeBased = false,
  handleNavigateTrip,
  isDisabled = false,
  icon = 'bus',
  image,
}: Props) {
  const { top } = useSafeAreaInsetsWithDefault()
  useAccessibilityAnnouncement({
    message: title,
    enabled: isMessageTimeBased,
    announcementDelay: 1000,
  })
  return (
    <PulsingColorView colors={colors} duration={1250} isPulsing={useIsInSight()}>
      <FocusPreservedHapticPressable
        id="active-status-bar"
        testID="activeStatusBar"
        isDisabled={isDisabled}
        haptic={isDisabled ? undefined : ImpactStyle.Light}
        onPress={isDisabled ? undefined : handleNavigateTrip}
        style={[styles.row, { marginTop: top }]}
      >
        {image ? (
          <Image source={{ uri: image }} style={styles.picture} />
        ) : (
          <GlyphIconWrapper icon={icon} size={32} color={ThemeColors.contentInvertedPrimary} />
        )}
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
        <GlyphIconWrapper
          icon="chevron-right"
          size={16}
          color={ThemeColors.contentInvertedPrimary}
        />
      </FocusPreservedHapticPressable>
    </PulsingColorView>
  )
}

/** Until the screen that comes covers this one. */
function useIsInSight() {
  const isFocused = useIsFocused()
  const [isInSight, setIsInSight] = useState(isFocused)
  useEffect(() => {
    const timer = setTimeout(() => setIsInSight(isFocused), isFocused ? 0 : 1000)
    return () => clearTimeout(timer)
  }, [isFocused])
  return isInSight
}

const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    ...insetFocusRing,
    outlineColor: ThemeColors.focusOutlineInverted,
  },
  picture: { width: 40, height: 40, borderRadius: 20 },
  texts: { flex: 1 },
})
