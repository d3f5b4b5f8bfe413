import { moment } from '@quillon/time/moment'
import { HOUR } from '@quillon/time/units'

import { get12HourFormat } from '@/app-core/time/clockFormat'
import { inDisplayZone } from '@/app-core/time/timezones'
import { st } from '@/locales'

const march = 2
const texts = st.components.scheduleEstimate.dst

const isSummerTime = (ts: number) => inDisplayZone(ts).isDST()

/** Names the hour beside a time that the clocks skip; nothing where they skip none. */
export function checkDST(ts: number): string | undefined {
  const time = inDisplayZone(ts)
  if (time.month() !== march) return undefined
  const isSkipped = (before: number) => !isSummerTime(before) && isSummerTime(before + HOUR)
  const distance = isSkipped(ts) ? 1 : isSkipped(ts - HOUR) ? -1 : 0
  if (!distance) return undefined
  const skipped = moment.utc({ hour: (time.hour() + distance + 24) % 24 })
  return texts.springForward.hint({
    start: skipped.format(get12HourFormat()),
    end: skipped.minute(59).format(get12HourFormat()),
  })
}

/** The two moments at which the clocks show this time; nothing when it comes only once. */
export function findRepeatedTimes(ts: number): [before: number, after: number] | undefined {
  if (isSummerTime(ts)) return isSummerTime(ts + HOUR) ? undefined : [ts, ts + HOUR]
  return isSummerTime(ts - HOUR) ? [ts - HOUR, ts] : undefined
}
