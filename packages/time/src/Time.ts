import { clock } from './clock'
import { moment } from './moment'

const msToTs = (ms: number) => Math.floor(ms / 1000)

function toTs(date: Date): number
function toTs(date: Date | null | undefined): number | undefined
function toTs(date?: Date | null) {
  return date ? msToTs(date.getTime()) : undefined
}

/** The clock, and conversions from and to timestamps: whole Unix seconds. */
export const Time = {
  getNowTs: () => msToTs(clock.getNowMs()),
  /** What time it was when the device's clock showed this. */
  getTsAt: (deviceMs: number) => msToTs(deviceMs + clock.slowByMs),
  toTs,
  msToTs,
  unixSecondsToDate: (ts: number) => new Date(ts * 1000),

  /** Not a number when the text names no instant. */
  convertIso8601ToTs: (text: string) => toTs(new Date(text)),
  convertTsToIso8601: (ts: number) => new Date(ts * 1000).toISOString(),

  convertIso8601DurationToSeconds: (text: string) => moment.duration(text).asSeconds(),
  convertSecondsToIso8601Duration: (seconds: number) =>
    moment.duration(seconds, 'seconds').toISOString(),
}
