import { StyleSheet, View } from 'react-native'

import type { Announcement } from '@quillon/api-client/records/announcement'

import { formatTimeAccordingToOrg } from '@/app-core/time/organizationTime'
import { WebViewHelper } from '@/app-core/web-view/WebViewHelper'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { HapticPressable } from '@/design-system/pressables/HapticPressable'
import { SectionHeading } from '@/design-system/text/SectionHeading'
import { Text } from '@/design-system/text/Text'
import { getInk } from '@/design-system/theme/getInk'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { AnnouncementHelper } from './AnnouncementHelper'
import { AnnouncementPicture } from './AnnouncementPicture'

/** One notice under its title in the organisation's colour. */
export function AnnouncementItem({ announcement }: { announcement: Announcement }) {
  const { title, details, color, imageUrl, openUrl, startDate, endDate, updatedAt } = announcement
  const icon = AnnouncementHelper.getAnnouncementIcon(announcement.icon)
  const ground = AnnouncementHelper.getTitleBackground(color)
  const ink = getInk(ground)
  const texts = st.screens.announcements
  return (
    <View style={styles.card}>
      <View style={[styles.title, { backgroundColor: ground }]}>
        {icon && <GlyphIconWrapper icon={icon} size={20} color={ink} scaleWithFont />}
        <SectionHeading variant="bodyMediumBold" flexShrink1 style={{ color: ink }}>
          {title}
        </SectionHeading>
      </View>
      <View style={styles.body}>
        {imageUrl ? <AnnouncementPicture imageUrl={imageUrl} /> : null}
        {details ? <Text variant="bodyMedium">{details}</Text> : null}
        {!startDate && !endDate && (
          <Text variant="bodySmall" color="contentSecondary">
            {texts.posted({ time: formatTimeAccordingToOrg({ value: updatedAt, showDate: true }) })}
          </Text>
        )}
        {openUrl ? (
          <HapticPressable
            accessibilityRole="link"
            hitSlop={12}
            onPress={() => void WebViewHelper.handleLink({ uri: openUrl })}
            style={styles.link}
          >
            <Text variant="bodyMedium" style={styles.linkText}>
              {texts.moreInfo()}
            </Text>
          </HapticPressable>
        ) : null}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: ThemeColors.backgroundPrimary,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  body: { gap: 12, padding: 16 },
  link: { alignSelf: 'flex-start' },
  linkText: { color: ThemeColors.interactivePrimary, textDecorationLine: 'underline' },
})
