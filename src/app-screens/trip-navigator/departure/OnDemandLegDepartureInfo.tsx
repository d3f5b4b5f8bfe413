import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Time } from '@quillon/time/Time'
import { MINUTE } from '@quillon/time/units'

import { useTicks } from '@/app-core/time/useTicks'
import type { OnDemandLeg } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { REALTIME_UPDATE_INTERVAL } from '@/design-system/realtime/realtimeStatus'
import { Text } from '@/design-system/text/Text'
import { VEHICLE_DISPLAY_THRESHOLD_MINUTES } from '@/map/live-vehicle/vehicleDisplay'

import { FleetWaitTimer } from './FleetWaitTimer'
import { getOnDemandLegDepartureStatus } from '../rules/getOnDemandLegDepartureStatus'
import { getWaitStartTs, isCancelled, isDroppedOff } from '../rules/OnDemandLegHelper'
import { LegIcon } from '../view/LegIcon'

type Props = { leg: OnDemandLeg; showIcon?: boolean; style?: StyleProp<ViewStyle> }

/** The vehicle is on the map, or will be in less than a minute. */
const isNear = ({ pickupEta }: OnDemandLeg) =>
  !pickupEta || pickupEta - Time.getNowTs() < (VEHICLE_DISPLAY_THRESHOLD_MINUTES + 1) * MINUTE

/** Whether the vehicle comes that takes the rider after a walk. */
export function OnDemandLegDepartureInfo({ leg, showIcon = true, style }: Props) {
  useTicks(REALTIME_UPDATE_INTERVAL)
  const status = getOnDemandLegDepartureStatus(leg)
  if (!status || isDroppedOff(leg) || !isNear(leg)) return null
  return (
    <View style={[styles.line, style]}>
      {showIcon && <LegIcon leg={leg} size={24} rounded />}
      {status.isFleetWaitTimer ? (
        <FleetWaitTimer
          fleetWaitTime={leg.fleet?.driverWaitTimeThreshold}
          arrivalTimeTs={getWaitStartTs(leg)}
          variant="bodyMedium"
          isHeading={false}
          style={styles.text}
        />
      ) : (
        <Text
          variant="bodyMedium"
          color={isCancelled(leg) ? 'accentRedPrimary' : 'contentPrimary'}
          style={styles.text}
        >
          {status.title}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1 },
})
