import { StyleSheet, View } from 'react-native'

import { formatTimeAccordingToOrg } from '@/app-core/time/organizationTime'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { TouchableListItemWrapper } from '@/design-system/rows/TouchableListItemWrapper'
import { Text } from '@/design-system/text/Text'

import { RideOptionFare } from '../ride-option/RideOptionFare'
import { getTripEnd, getTripStart } from '../rules/doorToDoorTimes'
import type { AlternateEstimate } from '../rules/TripOptionRecord'

type Props = { estimate: AlternateEstimate; onPress: (estimate: AlternateEstimate) => void }

/** Another time for the same trip. */
export const AlternateTripTime = ({ estimate, onPress }: Props) => (
  <TouchableListItemWrapper
    accessibilityRole="button"
    onPress={() => onPress(estimate)}
    style={styles.row}
  >
    <View style={styles.times}>
      <Text variant="bodyMediumBold">
        {formatTimeAccordingToOrg({ value: getTripStart(estimate) })}
      </Text>
      <GlyphIconWrapper icon="caret-right" size={12} scaleWithFont />
      <Text variant="bodyMediumBold">
        {formatTimeAccordingToOrg({ value: getTripEnd(estimate) })}
      </Text>
    </View>
    <View style={styles.fare}>
      <RideOptionFare fareTarget={estimate} showHorizontal />
      <GlyphIconWrapper icon="chevron-right" />
    </View>
  </TouchableListItemWrapper>
)

const line = { flexDirection: 'row', alignItems: 'center' } as const

const styles = StyleSheet.create({
  row: { ...line, flexWrap: 'wrap', gap: 8, minHeight: 56, padding: 16 },
  // Large texts go on in the next line.
  times: { ...line, flexWrap: 'wrap', flexGrow: 1, flexShrink: 1, gap: 8 },
  fare: { ...line, gap: 12, marginLeft: 'auto' },
})
