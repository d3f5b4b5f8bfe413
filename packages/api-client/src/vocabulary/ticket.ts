import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const TicketStatus = defineEnum(['active', 'inactive', 'cancelled', 'expired'])
export type TicketStatus = EnumValue<typeof TicketStatus>

/** A ticket ends some seconds after its activation, or with a calendar period. */
export const TicketExpiryType = defineEnum(['duration', 'calendar'])
export type TicketExpiryType = EnumValue<typeof TicketExpiryType>

export const TicketCalendarExpiryPeriod = defineEnum(['day', 'week', 'month'])
export type TicketCalendarExpiryPeriod = EnumValue<typeof TicketCalendarExpiryPeriod>
