import {
  getRealtimeTimestampStatus,
  realtimeColorMap,
} from '@/design-system/realtime/realtimeStatus'
import { RealtimeTripText } from '@/design-system/realtime/RealtimeTripText'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

type Departures = readonly { departsIn: number }[]
type Props = {
  departures: Departures
  isRealtime: boolean
  /** In seconds, positive when late. */
  delay?: number
}

const shownDepartures = 2

/** "Now, 4" and " min" */
export function describeDepartures(departures: Departures) {
  const minutes = departures.slice(0, shownDepartures).map(({ departsIn }) => departsIn)
  const times = minutes.map((each) => each || st.components.requestCard.dropoffEtaNow())
  const unit = minutes.some(Boolean) ? ` ${st.screens.scheduleViewer.minutesShort()}` : ''
  return { times: times.join(', '), unit }
}

export function DepartureTimes({ departures, isRealtime, delay = 0 }: Props) {
  const { times, unit } = describeDepartures(departures)
  const color = isRealtime ? realtimeColorMap[getRealtimeTimestampStatus(delay)] : 'contentPrimary'
  return (
    <RealtimeTripText
      isRealtime={isRealtime}
      delay={delay}
      applyRealtimeColorToText={false}
      textRight
    >
      <Text color={color}>{times}</Text>
      {unit}
    </RealtimeTripText>
  )
}
