import { StyleSheet } from 'react-native'

import type { RealtimeServiceAlert } from '@quillon/gtfs-client/schemas'

import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { getColorThemeForAlert } from '@/design-system/realtime/routeColors'
import { ListItemButton } from '@/design-system/rows/ListItemButton'
import { shorten } from '@/design-system/text/shorten'

import { getEffectiveText, isInForce } from '../rules/alertTimes'

type Props = { alert: RealtimeServiceAlert; routeName?: string; onPress: () => void }

/** An alert in a few words; the whole of it is a press away. */
export function TripAlertRow({ alert, routeName = '', onPress }: Props) {
  const { alertHeaderText, alertDescriptionText, alertSeverityLevel } = alert
  const colors = getColorThemeForAlert(alertSeverityLevel)
  return (
    <ListItemButton
      title={toLine(alertHeaderText || routeName, 20)}
      subtitle={
        // Tomorrow's detour would read like today's.
        isInForce(alert)
          ? alertDescriptionText && toLine(alertDescriptionText, 25)
          : getEffectiveText(alert)
      }
      leftSlot={
        <GlyphIconWrapper
          icon="circle-exclamation"
          size={16}
          scaleWithFont
          color={colors?.iconColor}
        />
      }
      rightSlot={<GlyphIconWrapper icon="chevron-right" size={16} scaleWithFont />}
      onPress={onPress}
      buttonStyle={[styles.row, { backgroundColor: colors?.backgroundColor }]}
    />
  )
}

const toLine = (text: string, length: number) => shorten(text.replace(/[\r\n]+/g, ''), length)

const styles = StyleSheet.create({ row: { marginHorizontal: 16, borderRadius: 12 } })
