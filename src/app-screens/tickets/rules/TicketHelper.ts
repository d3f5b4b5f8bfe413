import type { TicketExpiryOption, TicketInstanceRecord } from '@quillon/api-client/records/ticket'
import {
  TicketCalendarExpiryPeriod,
  TicketExpiryType,
  TicketStatus,
} from '@quillon/api-client/vocabulary/ticket'
import { moment } from '@quillon/time/moment'
import { Time } from '@quillon/time/Time'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { getFullDateWithTime } from '@/app-core/time/dateFields'

const unitOf = {
  [TicketCalendarExpiryPeriod.Day]: 'day',
  [TicketCalendarExpiryPeriod.Week]: 'isoWeek',
  [TicketCalendarExpiryPeriod.Month]: 'month',
} as const

/** What the app works out about tickets by itself, as their records may be an hour old. */
export const TicketHelper = {
  getTicketStatus({
    cancelledTs,
    activatedTs,
    expiryTs,
  }: Pick<TicketInstanceRecord, 'cancelledTs' | 'activatedTs' | 'expiryTs'>): TicketStatus {
    if (cancelledTs !== null) return TicketStatus.Cancelled
    if (activatedTs === null && expiryTs === null) return TicketStatus.Inactive
    const isOver = activatedTs !== null && expiryTs !== null && expiryTs < Time.getNowTs()
    return isOver ? TicketStatus.Expired : TicketStatus.Active
  },

  /** Activated ones first, and of these the one that ends first; then the newest. */
  sortTickets: (tickets: readonly TicketInstanceRecord[]): TicketInstanceRecord[] =>
    [...tickets].sort((one, other) => {
      const isActivated = one.activatedTs !== null
      if (isActivated !== (other.activatedTs !== null)) return isActivated ? -1 : 1
      if (!isActivated) return other.createdAt - one.createdAt
      if (one.expiryTs === other.expiryTs) return 0
      return (one.expiryTs ?? Infinity) - (other.expiryTs ?? Infinity)
    }),

  filterByStatus: (
    tickets: readonly TicketInstanceRecord[],
    statuses: TicketStatus | readonly TicketStatus[],
  ) => tickets.filter((ticket) => [statuses].flat().includes(TicketHelper.getTicketStatus(ticket))),

  /** When the ticket would expire if it were activated now; undefined if that can't be told. */
  getTicketExpiration({
    expiryOption,
  }: Pick<TicketInstanceRecord, 'expiryOption'>): string | undefined {
    const nowTs = Time.getNowTs()
    const { type, durationSeconds } = expiryOption
    const ts =
      type === TicketExpiryType.Duration
        ? durationSeconds && nowTs + durationSeconds
        : TicketHelper.getTicketCalendarExpiration(expiryOption, nowTs)
    return ts ? getFullDateWithTime(ts) : undefined
  },

  /** The last second of the day, week or month, by the organisation's clock. */
  getTicketCalendarExpiration({ period }: TicketExpiryOption, ts: number): number | undefined {
    // The platform may know more periods by now.
    const unit = period && Object.hasOwn(unitOf, period) ? unitOf[period] : undefined
    const { timezone } = AuthenticatorHelper.getOrganization()
    return unit && moment.unix(ts).tz(timezone).endOf(unit).unix()
  },
}
