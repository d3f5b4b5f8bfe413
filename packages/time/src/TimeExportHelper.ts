import { moment } from './moment'
import { Time } from './Time'

/** Writes moments as the people of one place read them. */
export class TimeExportHelper {
  constructor(
    readonly timezone: string,
    readonly locale: string,
    readonly dateTimeFormat?: string,
  ) {}

  tsToTime(ts: number): string {
    return this.write(ts, 'LL LT')
  }

  tsToTimeWithSeconds(ts: number): string {
    return this.write(ts, 'LL LTS')
  }

  dateToTime(date: Date): string {
    return this.tsToTime(Time.toTs(date))
  }

  dateToTimeWithSeconds(date: Date): string {
    return this.tsToTimeWithSeconds(Time.toTs(date))
  }

  /** Reads a local date and time; nothing when there is none to read. */
  parseLocalIsoStringToDate(text?: string | null): Date | undefined {
    const time = moment.tz(text ?? '', moment.ISO_8601, this.timezone)
    return time.isValid() ? Time.unixSecondsToDate(time.unix()) : undefined
  }

  private write(ts: number, usualFormat: string): string {
    const time = moment.unix(ts).tz(this.timezone).locale(this.locale)
    return time.format(this.dateTimeFormat ?? usualFormat)
  }
}
