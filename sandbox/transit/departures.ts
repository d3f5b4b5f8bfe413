import type { RealtimeTripUpdate } from '@quillon/gtfs-client/schemas'
import { moment } from '@quillon/time/moment'

import { getBusLines, type BusLine, type BusStop } from './busLines'

const hour = 3600
const firstBus = 5 * hour
const lastBus = 23.5 * hour
/** The town knows where its buses are, and so how late they will be, this far ahead. */
const foreseen = hour / 2

/** Every third bus runs two minutes late. */
const delayOf = (start: number) => (Math.round(start / 60) % 3 === 0 ? 120 : 0)

function departuresOfLine(
  line: BusLine,
  stop: BusStop,
  isBack: boolean,
  day: { start: number; now: number },
): RealtimeTripUpdate[] {
  const stops = isBack ? line.stops.toReversed() : line.stops
  const total = line.times.at(-1)!
  const times = isBack ? line.times.map((time) => total - time).toReversed() : line.times
  const index = stops.findIndex(({ id }) => id === stop.id)
  const end = stops.at(-1)!
  if (index < 0 || stop.id === end.id) return []

  const direction = isBack ? 1 : 0
  const updates: RealtimeTripUpdate[] = []
  for (let start = firstBus; start <= lastBus; start += line.minutesBetweenBuses * 60) {
    const scheduled = start + times[index]!
    const isRealtime = scheduled - day.now < foreseen
    const delay = isRealtime ? delayOf(start) : 0
    if (scheduled + delay < day.now) continue
    updates.push({
      tripId: `${line.id}:${direction}:${start / 60}`,
      routeId: line.id,
      stopId: stop.id,
      stopName: stop.name,
      directionId: String(direction),
      routeShortName: line.shortName,
      routeLongName: line.longName,
      routeColor: line.color,
      routeTextColor: 'FFFFFF',
      routeMode: 'BUS',
      hasAlert: false,
      alerts: [],
      isRealtime,
      delay,
      scheduledArrival: scheduled,
      scheduledDeparture: scheduled,
      realtimeArrival: scheduled + delay,
      realtimeDeparture: scheduled + delay,
      headsign: end.name,
      serviceDay: day.start,
      stopPosition: index,
      realtimeState: isRealtime ? 'UPDATED' : 'SCHEDULED',
    })
  }
  return updates
}

/** The next buses at a stop, soonest first. None run after midnight. */
export function getDepartures(stop: BusStop, nowTs: number, timezone: string) {
  const start = moment.unix(nowTs).tz(timezone).startOf('day').unix()
  const day = { start, now: nowTs - start }
  return getBusLines()
    .flatMap((line) => [false, true].flatMap((isBack) => departuresOfLine(line, stop, isBack, day)))
    .toSorted((a, b) => a.realtimeDeparture - b.realtimeDeparture)
}
