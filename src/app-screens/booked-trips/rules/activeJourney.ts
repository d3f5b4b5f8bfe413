import type { MultimodalJourney } from '@quillon/api-client/records/journey'
import { MINUTE } from '@quillon/time/units'

const secondsAhead = 15 * MINUTE

type JourneyTimes = Pick<
  MultimodalJourney,
  | 'scheduledMinStartTs'
  | 'initialScheduledMinStartTs'
  | 'scheduledMaxEndTs'
  | 'initialScheduledMaxEndTs'
>

/** Whether a journey is under way or about to begin. Until it has a live plan, the booking's counts. */
export function isActiveJourney(journey: JourneyTimes, nowTs: number): boolean {
  const startTs = journey.scheduledMinStartTs ?? journey.initialScheduledMinStartTs
  const endTs = journey.scheduledMaxEndTs ?? journey.initialScheduledMaxEndTs
  return endTs >= nowTs && startTs <= nowTs + secondsAhead
}
