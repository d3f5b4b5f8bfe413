import type { RealtimeTripUpdate } from '@quillon/gtfs-client/schemas'
import { IRealtimeState } from '@quillon/gtfs-client/vocabulary/realtime'

type TimelineItem =
  | { type: 'stop'; key: string; isLater: boolean; departure: RealtimeTripUpdate }
  | { type: 'action'; key: string; isLater: false }

/**
 * The same trip is made every day: what befalls today's says nothing to those who wait for
 * tomorrow's, of which only the timetable holds.
 */
export const getTimesOf = (
  serviceDay: number | undefined,
  departures: readonly RealtimeTripUpdate[],
): readonly RealtimeTripUpdate[] =>
  departures.map((departure) =>
    serviceDay === undefined || departure.serviceDay === serviceDay
      ? departure
      : { ...departure, isRealtime: false, delay: 0, realtimeState: IRealtimeState.SCHEDULED },
  )

/**
 * The stops of a trip as a rider at one of them sees it: those before may be folded away behind a
 * row that shows them. At the first stop there are none, nor where the trip doesn't call.
 */
export function buildTimeline(
  departures: readonly RealtimeTripUpdate[],
  stopId: string,
  arePreviousShown: boolean,
) {
  const previousStops = Math.max(
    departures.findIndex((departure) => departure.stopId === stopId),
    0,
  )
  const stops = departures.map((departure, position): TimelineItem => ({
    type: 'stop',
    // A round trip serves a stop twice.
    key: `${departure.stopId} ${position}`,
    isLater: position >= Math.max(previousStops, 1),
    departure,
  }))
  if (previousStops === 0) return { previousStops, items: stops }

  const action: TimelineItem = { type: 'action', key: 'timeline-action', isLater: false }
  return {
    previousStops,
    items: [
      ...(arePreviousShown ? stops.slice(0, previousStops) : []),
      action,
      ...stops.slice(previousStops),
    ],
  }
}
