/*
 * Turns the first departure of a list into a line of text with whole minutes, beside a signal
 * icon.
 */
import { StyleSheet, View } from 'react-native'

import { Time } from '@quillon/time/Time'
import { MINUTE } from '@quillon/time/units'

import { st } from '@/locales'

import { GlyphIconWrapper } from '../icons/GlyphIconWrapper'
import { Text } from '../text/Text'
import { ThemeColors } from '../theme/ThemeColors'

/** How soon the next vehicle of a line leaves. */
export function DepartureInfo({ nextDepartures }: { nextDepartures: readonly { ts: number }[] }) {
  // The list isn't sorted here, so callers must put the soonest departure first. An empty list
  // draws nothing.
  const [next] = nextDepartures
  if (!next) return null
  // A departure 100 seconds ahead is 1.67 minutes and shows as 2; one already past shows as 0, not
  // below.
  const departureInfo = Math.max(0, Math.round((next.ts - Time.getNowTs()) / MINUTE))
  return (
    <View style={styles.row}>
      <Text variant="bodyMedium" flexShrink1>
        {st.components.journey.departureInfo({ departureInfo })}
      </Text>
      <GlyphIconWrapper
        icon="wifi"
        size={16}
        color={ThemeColors.positivePrimary}
        style={styles.signal}
        scaleWithFont
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  signal: { transform: [{ rotate: '50deg' }] },
})
