/*
 * Lists the fixed values used for appointments and their calendars. Each constant shares its name
 * with a type derived from it, so one import serves both run-time checks and typing. The
 * hyphenated provider is given the explicit member name `VirtualCalendar`.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const AppointmentStatus = defineEnum(['booked', 'inProgress', 'completed', 'cancelled'])
export type AppointmentStatus = EnumValue<typeof AppointmentStatus>

export const AppointmentTypeStatus = defineEnum(['active', 'archived'])
export type AppointmentTypeStatus = EnumValue<typeof AppointmentTypeStatus>

export const AppointmentTypeTheme = defineEnum([
  'blue',
  'green',
  'red',
  'yellow',
  'purple',
  'coolGray',
  'gray',
])
export type AppointmentTypeTheme = EnumValue<typeof AppointmentTypeTheme>

/** Who keeps an administrator's calendar. */
export const NylasProvider = defineEnum(
  ['google', 'imap', 'microsoft', 'icloud', 'virtual-calendar'],
  { VirtualCalendar: 'virtual-calendar' },
)
export type NylasProvider = EnumValue<typeof NylasProvider>
