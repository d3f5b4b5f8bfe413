/*
 * Checks generated letters at run time in two forms, one for events and one for responses. The
 * response takes over the event's fields, then adds those of a stored record and an optional link.
 */
import { z } from 'zod'

import { IAddressSchema } from '@quillon/addresses/IAddressSchema'
import { IFileResponseSchema } from '@quillon/http-client-utils/files'
import { IModelJsonValuesSchema } from '@quillon/http-client-utils/listing'

import { CaseLetterSentStatus, CaseLetterStatus } from '../vocabulary/letter'

export const ICaseLetterEventSchema = z.object({
  id: z.string(),
  caseId: z.string(),
  letterId: z.string(),
  file: IFileResponseSchema,
  creatorId: z.string().nullable(),
  status: z.enum(CaseLetterStatus),
  sentById: z.string().nullable(),
  sentTs: z.number().nullable(),
  sentStatus: z.enum(CaseLetterSentStatus),
  mailingAddress: IAddressSchema.nullable(),
})

/**
 * Because the event's shape is spread in, a field added to the event also becomes part of the
 * response.
 */
export const ICaseLetterResponseSchema = IModelJsonValuesSchema.extend({
  ...ICaseLetterEventSchema.shape,
  fileUrl: z.string().optional().describe('A short-lived link to the letter file'),
})
