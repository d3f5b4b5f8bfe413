import { observer } from 'mobx-react-lite'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import type { EstimatedRange } from '@quillon/api-client/records/request'
import type { RequestStatus } from '@quillon/domain-logic/request'
import type { TimeRuleDays } from '@quillon/domain-logic/timeRule'
import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import {
  formatDateAccordingToOrg,
  formatTimeAccordingToOrg,
} from '@/app-core/time/organizationTime'
import { getPickupTimeString } from '@/app-screens/plan-trip/rules/estimateHelpers'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { Text } from '@/design-system/text/Text'

import { RequestStatusPill } from './RequestStatusPill'
import { RiderPill } from './RiderPill'
import { TripLocation } from './TripLocation'
import { getRequestRecurrenceString } from '../rules/requestRecurrence'

type Props = {
  /** When the vehicle comes, in Unix seconds. */
  estimatedTime: EstimatedRange
  /** The exact time, where one is planned. */
  scheduledPickupTime?: number | null
  showPickupDropoffWindows: boolean
  status?: RequestStatus
  originAddress: string
  destinationAddress: string
  requestRecurrence?: { days: readonly TimeRuleDays[] }
  riderId?: string | null
  style?: StyleProp<ViewStyle>
}

const format = (ts: number) => formatTimeAccordingToOrg({ value: ts })

/** A trip in brief: when, from where to where, and for whom. */
export const TripArrivalText = observer(function TripArrivalText({
  estimatedTime,
  scheduledPickupTime,
  showPickupDropoffWindows,
  status,
  originAddress,
  destinationAddress,
  requestRecurrence,
  riderId,
  style,
}: Props) {
  const { minTs, ts, maxTs } = estimatedTime
  const repeats =
    requestRecurrence && AuthenticatorHelper.hasFeatureFlag(FeatureFlag.RecurringTripsInRider)
  return (
    <View style={[styles.block, style]}>
      <View style={styles.head}>
        <Text variant="headingXXSmall" style={styles.date}>
          {formatDateAccordingToOrg(ts)}
        </Text>
        <RequestStatusPill status={status} />
      </View>
      <Text>
        {getPickupTimeString(
          format(minTs),
          format(maxTs),
          format(scheduledPickupTime ?? ts),
          showPickupDropoffWindows,
        )}
      </Text>
      {repeats && (
        <View style={styles.recurrence}>
          <GlyphIconWrapper icon="rotate-right" size={16} scaleWithFont />
          <Text style={styles.date}>{getRequestRecurrenceString(requestRecurrence.days)}</Text>
        </View>
      )}
      <TripLocation address={originAddress} isOrigin />
      <TripLocation address={destinationAddress} isOrigin={false} />
      {AuthenticatorHelper.isRepresentative() && <RiderPill riderId={riderId} />}
    </View>
  )
})

const styles = StyleSheet.create({
  block: { gap: 4 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  date: { flexShrink: 1 },
  recurrence: { flexDirection: 'row', alignItems: 'center', gap: 8 },
})
