import { StyleSheet, View } from 'react-native'

import type { RealtimeServiceAlert } from '@quillon/gtfs-client/schemas'

import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { getColorThemeForAlert } from '@/design-system/realtime/routeColors'
import { SectionHeading } from '@/design-system/text/SectionHeading'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { getEffectiveText } from '../rules/alertTimes'

/** One alert in the colour of its severity. */
export function AlertCard({ alert }: { alert: RealtimeServiceAlert }) {
  const colors = getColorThemeForAlert(alert.alertSeverityLevel)
  const title = alert.alertHeaderText?.trim()
  const description = alert.alertDescriptionText?.trim()
  const effective = getEffectiveText(alert)
  return (
    <View style={styles.card}>
      <View style={[styles.head, { backgroundColor: colors?.backgroundColor }]}>
        <GlyphIconWrapper
          icon="circle-exclamation"
          size={16}
          color={colors?.iconColor}
          style={styles.icon}
        />
        {title ? (
          <SectionHeading variant="bodyMediumBold" flexShrink1>
            {title}
          </SectionHeading>
        ) : null}
      </View>
      {description ? (
        <Text variant="bodyMedium" ph16 mt12>
          {description}
        </Text>
      ) : null}
      {description || effective ? (
        <Text variant="bodySmall" color="contentSecondary" mt8 mh16 mb16>
          {effective}
        </Text>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    marginVertical: 8,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: ThemeColors.borderPrimary,
    overflow: 'hidden',
  },
  head: { flexDirection: 'row', gap: 16, padding: 16 },
  icon: { width: 20, height: 20, alignItems: 'center', marginTop: 6 },
})
