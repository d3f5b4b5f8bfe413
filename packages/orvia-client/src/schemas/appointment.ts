/*
 * Checks an appointment at run time, adding its own fields to those of a stored record. None of
 * the added fields may be missing or null, and the calendar service's two ids may be any string,
 * whereas the others must be UUIDs.
 */
import { z } from 'zod'

import { IModelJsonValuesSchema } from '@quillon/http-client-utils/listing'

import { AppointmentStatus } from '../vocabulary/appointment'

export const AppointmentSchema = IModelJsonValuesSchema.extend({
  appointmentTypeId: z.uuid(),
  caseId: z.uuid(),
  caseFormId: z.uuid().describe('The form filled in at booking'),
  adminId: z.uuid().describe('The administrator chosen to handle it'),
  bookingId: z.string().describe("The booking's id at the calendar service"),
  eventId: z.string().describe("The calendar event's id at the calendar service"),
  startTs: z.number(),
  endTs: z.number(),
  status: z.enum(AppointmentStatus),
})
