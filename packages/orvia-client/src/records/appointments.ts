import type { StoredRecord } from '@quillon/api-client/records/storedRecord'
import type { TimeRuleDays } from '@quillon/domain-logic/timeRule'

import type {
  AppointmentStatus,
  AppointmentTypeStatus,
  AppointmentTypeTheme,
  NylasProvider,
} from '../vocabulary/appointment'

export type AppointmentType = Partial<StoredRecord> & {
  key: string
  /** The configuration's id at the calendar service. */
  nylasConfigId: string
  /** Admins who can be given appointments of this type. */
  adminIds: string[]
  caseTypeId: string
  formId: string
  status: AppointmentTypeStatus
  theme: AppointmentTypeTheme
  title: string
  description: string
  /** Seconds. */
  duration: number
  /** Seconds between two slots. */
  interval?: number
  availability: Availability
  location: string
  /** No e-mails for appointments of this type. */
  emailsDisabled: boolean
  /** Which side changed last and where the change has still to go. */
  syncStatus: 'synced' | 'to_tavro' | 'to_nylas'
}

export type Availability = {
  timezone: string
  rules: TimeRule[]
  overrides: TimeRuleOverride[]
}

export type TimeRule = {
  startTs: number
  endTs: number
  days: TimeRuleDays
}

/** Holds either a `date` such as "2024-01-01" or ranges, never both. */
export type TimeRuleOverride = {
  /** Unavailable (when absent) blocks time, available adds time. */
  type?: 'unavailable' | 'available'
  /** Alone: the whole day is unavailable. */
  date?: string
  /** Time spans made available or unavailable by `type`. */
  ranges?: { startTs: number; endTs: number }[]
  /** Older form of `ranges` with type unavailable. */
  unavailableRanges?: { startTs: number; endTs: number }[]
  reason?: string
  /** Appointment types the override applies to; all when absent. */
  appointmentTypeIds?: string[]
}

export type AvailabilityResponse = {
  timeSlots: AvailabilityTimeSlot[]
}

export type AvailabilityTimeSlot = {
  /** Who is free then, in the order in which they are asked. */
  adminIds: string[]
  startTs: number
  endTs: number
}

export type Appointment = StoredRecord & {
  appointmentTypeId: string
  caseId: string
  caseFormId: string
  adminId: string
  /** Booking id at the calendar service. */
  bookingId: string
  /** Event id at the calendar service. */
  eventId: string
  startTs: number
  endTs: number
  status: AppointmentStatus
}

/** An admin's calendar connection. */
export type NylasAdminGrant = Partial<StoredRecord> & {
  userId: string
  organizationId: string
  /** The grant at the calendar service. */
  grantId?: string | null
  email: string
  provider: NylasProvider
  availability: Availability
  isValid: boolean
}

export type NylasOrganizationGrant = StoredRecord & {
  organizationId: string
  grantId: string
  isEnabled: boolean
}
