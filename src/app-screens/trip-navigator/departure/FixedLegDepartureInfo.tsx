import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { RequestStatus } from '@quillon/domain-logic/request'
import { Time } from '@quillon/time/Time'

import { secondsToMinutes } from '@/app-core/time/durations'
import { formatTimeAccordingToOrg } from '@/app-core/time/organizationTime'
import { useTicks } from '@/app-core/time/useTicks'
import { getStatusName } from '@/app-screens/booked-trips/rules/rideStatus'
import type { FixedLeg } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { useStopUpdate } from '@/app-screens/trip-timeline'
import {
  getRealtimeTimestampStatus,
  getRoundedDiffInSeconds,
  isFixedLegDeparted,
  isFixedLegScheduled,
  REALTIME_UPDATE_INTERVAL,
  realtimeColorMap,
} from '@/design-system/realtime/realtimeStatus'
import { TimestampRealtimeBottomSheetView } from '@/design-system/realtime/TimestampRealtimeViews'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { LegIcon } from '../view/LegIcon'

type Props = { leg: FixedLeg; showIcon?: boolean; style?: StyleProp<ViewStyle> }

/** When a bus or train leaves, and how punctual it is. */
export function FixedLegDepartureInfo({ leg, showIcon = false, style }: Props) {
  useTicks(REALTIME_UPDATE_INTERVAL)
  const { delay, isCancelled } = useStopUpdate(leg, leg.steps?.[0]?.gtfsId)
  const { startTs = 0 } = leg
  const routeName = leg.routeShortName || leg.routeLongName || ''
  return (
    <View accessible style={[styles.line, style]}>
      {showIcon && <LegIcon leg={leg} />}
      {isCancelled ? (
        <Text variant="bodyMedium" color="accentRedPrimary">
          {`${routeName} ${getStatusName(RequestStatus.Cancelled)}`.trim()}
        </Text>
      ) : (
        <Departure routeName={routeName} startTs={startTs} delay={delay} />
      )}
    </View>
  )
}

type DepartureProps = { routeName: string; startTs: number; delay: number }

function Departure({ routeName, startTs, delay }: DepartureProps) {
  const { departed, scheduledAt, departsInText } = st.screens.journey.journeyNavigator
  const nowTs = Time.getNowTs()
  const hasDeparted = isFixedLegDeparted(startTs + delay, nowTs)
  if (hasDeparted || isFixedLegScheduled(startTs, nowTs)) {
    const time = formatTimeAccordingToOrg({ value: startTs })
    return (
      <Text variant="bodyMedium">
        {`${routeName} ${(hasDeparted ? departed : scheduledAt)({ time })}`.trim()}
      </Text>
    )
  }
  const minutes = secondsToMinutes(startTs + delay - nowTs)
  const status = getRealtimeTimestampStatus(getRoundedDiffInSeconds(startTs, delay))
  return (
    <>
      <Text variant="bodyMedium">{`${routeName} ${departsInText()}`.trim()}</Text>
      <TimestampRealtimeBottomSheetView
        time={st.components.journey.timeDescription({ minutes })}
        color={ThemeColors[realtimeColorMap[status]]}
      />
    </>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
})
