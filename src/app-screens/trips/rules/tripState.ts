import type { TimelineJourney } from '@/app-screens/booked-trips/rules/TimelineJourney'

/** Whether the trip is still to come, or under way. */
export const isTripAhead = (
  { scheduledEndTs, cancelledTs }: Pick<TimelineJourney, 'scheduledEndTs' | 'cancelledTs'>,
  nowTs: number,
): boolean => scheduledEndTs > nowTs && cancelledTs === null
