import { StyleSheet } from 'react-native'

import { Time } from '@quillon/time/Time'

import { secondsToMinutes } from '@/app-core/time/durations'
import { formatTimeAccordingToOrg } from '@/app-core/time/organizationTime'
import { st } from '@/locales'

import {
  getRealtimeTimestampStatus,
  getRoundedDiffInSeconds,
  realtimeColorMap,
  RealtimeTimestampStatus,
} from './realtimeStatus'
import { Text } from '../text/Text'

const words = {
  [RealtimeTimestampStatus.OnTime]: () => st.screens.journey.journeyNavigator.departsInText(),
  [RealtimeTimestampStatus.Delayed]: () => st.screens.journey.journeyNavigator.delayed(),
  [RealtimeTimestampStatus.Early]: () => st.screens.journey.journeyNavigator.early(),
}

type Props = {
  /** In Unix seconds. */
  scheduledPickupTimestamp: number
  /** In seconds, negative when early. */
  delay: number
}

/** "Delayed 3 min" with the time that no longer holds, or how soon the vehicle leaves. */
export function RealtimeTimestampUpdate({ scheduledPickupTimestamp, delay }: Props) {
  const difference = getRoundedDiffInSeconds(scheduledPickupTimestamp, delay)
  const status = getRealtimeTimestampStatus(difference)
  const isOnTime = status === RealtimeTimestampStatus.OnTime
  const seconds = isOnTime ? scheduledPickupTimestamp - Time.getNowTs() : difference
  const minutes = secondsToMinutes(Math.abs(seconds))
  return (
    <Text variant="bodySmall">
      <Text variant="bodySmall" color={realtimeColorMap[status]}>
        {`${words[status]()} ${st.components.journey.timeDescription({ minutes })}`}
      </Text>
      {!isOnTime && ' '}
      {!isOnTime && (
        <Text variant="bodySmall" style={styles.past}>
          {formatTimeAccordingToOrg({ value: scheduledPickupTimestamp })}
        </Text>
      )}
    </Text>
  )
}

const styles = StyleSheet.create({ past: { textDecorationLine: 'line-through' } })
