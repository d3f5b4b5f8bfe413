/*
 * Checks cases at run time, both the body that creates one and the record that comes back. The
 * timer, form and link schemas are the parts they are built from, and the record reuses the body's
 * fields, so a change to the body also changes what a valid record is.
 */
import { z } from 'zod'

import { IModelJsonValuesSchema } from '@quillon/http-client-utils/listing'

import {
  CaseCreatedInterface,
  CasePriority,
  CaseTimerEventType,
  UserType,
} from '../vocabulary/case'

export const ICaseTimerEventSchema = z.object({
  type: z.enum(CaseTimerEventType),
  eventTs: z.number().describe('When the timer was started or stopped'),
})

export const ICaseFormDataSchema = z.object({
  formId: z.string().describe('The form to submit'),
  metadata: z.record(z.string(), z.unknown()).describe("The form's answers by field key"),
})

export const ICaseObjectLinkInputSchema = z.object({
  linkTypeId: z.string().describe('The kind of link, one of those that the case type allows'),
  objectId: z.string().describe('The linked object'),
})

/**
 * A nullable field without `optional` must still be sent: `note: null` passes, a body without
 * `note` fails.
 */
export const ICasePostBodySchema = z.object({
  userId: z.string().describe('The user the case is about'),
  caseTypeId: z.string(),
  note: z.string().nullable(),
  createdInterface: z.enum(CaseCreatedInterface).nullable(),
  priority: z.enum(CasePriority).nullable().optional().describe('Only for cases of Quenda'),
  userType: z.enum(UserType).optional().describe('A rider when absent'),
  formData: ICaseFormDataSchema.optional().describe('Answers to a form that comes with the case'),
  tagIds: z.array(z.string()).optional().describe('Case-type tags to attach'),
  objectLinks: z.array(ICaseObjectLinkInputSchema).optional(),
})

/**
 * The body's shape has to be spread first, because the later `priority` replaces the one it
 * brings. A body may leave priority out, but a record must carry it, if only as null.
 */
export const CaseSchema = IModelJsonValuesSchema.extend({
  ...ICasePostBodySchema.shape,
  statusId: z.string(),
  assignedTo: z.string().nullable().optional(),
  timerLimitTs: z.number().nullable().describe("The case's total time limit, in seconds"),
  timerEvents: z.array(ICaseTimerEventSchema).nullable(),
  timerDeadlineTs: z.number().nullable().describe('Known only while the timer runs'),
  isArchived: z.boolean(),
  priority: z.enum(CasePriority).nullable(),
  displayId: z.string().nullable().optional(),
})
