import type { ReactNode } from 'react'
import { StyleSheet, View, type AccessibilityRole, type Role } from 'react-native'

import { useAccessibilityAnnouncement } from '../accessibility/useAccessibilityAnnouncement'
import { GlyphIconWrapper, type GlyphIcon } from '../icons/GlyphIconWrapper'
import { Text } from '../text/Text'
import { Shadows } from '../theme/fixedStyles'

export type PillProps = {
  title: string
  backgroundColor: string
  textColor: string
  icon?: GlyphIcon
  /** Stands to the right of the title, in colours of its own. */
  subtitle?: string
  subtitleBackgroundColor?: string
  subtitleTextColor?: string
  accessibilityRole?: AccessibilityRole
  role?: Role
  /** Screen readers say it when it appears or changes. */
  liveArea?: boolean
}

const announcementDelay = 2000

/** A short notice that floats over the map. */
export function Pill({
  title,
  backgroundColor,
  textColor,
  icon,
  subtitle,
  subtitleBackgroundColor,
  subtitleTextColor,
  accessibilityRole,
  role,
  liveArea = false,
}: PillProps) {
  useAccessibilityAnnouncement({
    message: title || subtitle,
    enabled: liveArea,
    announcementDelay,
  })
  return (
    <View style={styles.pill}>
      <View
        accessibilityRole={accessibilityRole}
        role={role}
        style={[
          styles.part,
          styles.start,
          subtitle ? styles.unbroken : styles.end,
          { backgroundColor },
        ]}
      >
        {icon && (
          <GlyphIconWrapper
            icon={icon}
            size={18}
            scaleWithFont
            color={textColor}
            style={styles.icon}
          />
        )}
        <Text s18 style={[styles.text, { color: textColor }]}>
          {title}
        </Text>
      </View>
      {subtitle ? (
        <View style={[styles.part, styles.end, { backgroundColor: subtitleBackgroundColor }]}>
          <Text s18 style={[styles.text, { color: subtitleTextColor }]}>
            {subtitle}
          </Text>
        </View>
      ) : null}
    </View>
  )
}

/** Where pills stand: in the middle, just above what follows. */
export const PillArea = ({ children }: { children: ReactNode }) => (
  <View pointerEvents="box-none" style={styles.area}>
    {children}
  </View>
)

const radius = 8

const styles = StyleSheet.create({
  pill: { flexDirection: 'row', borderRadius: radius, ...Shadows.default },
  part: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  start: { borderTopLeftRadius: radius, borderBottomLeftRadius: radius },
  /** Where there is little room, the subtitle goes on in a second line. */
  unbroken: { flexShrink: 0 },
  end: { borderTopRightRadius: radius, borderBottomRightRadius: radius },
  icon: { marginLeft: 8 },
  text: { flexShrink: 1, padding: 8 },
  area: { width: '100%', alignItems: 'center', marginBottom: 2 },
})
