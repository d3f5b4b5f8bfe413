import { useCountdown } from '@/app-core/time/useCountdown'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

import { formatCountdownTime } from '../rules/formatCountdownTime'

/** Longer than the dispatch usually needs. */
const searchSeconds = 120

export function FindingRideTimer() {
  const { secondsLeft } = useCountdown(searchSeconds)
  return (
    <Text variant="bodyMedium">
      {st.request.processingWait.findingARide({ timer: formatCountdownTime(secondsLeft) })}
    </Text>
  )
}
