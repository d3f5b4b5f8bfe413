/*
 * Describes the short forms of users and riders as zod schemas. The rider stub extends the user
 * stub, while the export stub is written out separately, so a field added to the user stub doesn't
 * reach exports.
 */
import { z } from 'zod'

/**
 * A nullable field must still be present, as null; leaving it out fails the parse.
 */
export const userStubSchema = z.object({
  id: z.string(),
  firstName: z.string().nullable(),
  lastName: z.string().nullable(),
  phoneNumber: z.string().nullable(),
  email: z.string().nullable(),
  photoUrl: z.string().nullable(),
  photoId: z.string().nullable(),
  rating: z.number(),
  numRatings: z.number(),
  lastSeenTs: z.number().nullable(),
})

/**
 * Here externalNumericId may be absent or null, whereas the export stub requires the key.
 */
export const riderStubSchema = userStubSchema.extend({
  middleName: z.string().nullable(),
  /** The rider's number in the organisation's own records. */
  externalNumericId: z.number().nullish(),
})

/** A rider, as exports and other records embed them. */
export const riderExportStubSchema = z.object({
  id: z.string(),
  firstName: z.string().nullable(),
  middleName: z.string().nullable(),
  lastName: z.string().nullable(),
  email: z.string().nullable(),
  phoneNumber: z.string().nullable(),
  externalNumericId: z.number().nullable(),
})

export const riderSummaryResponseSchema = z.object({ summary: z.array(z.string()).optional() })
