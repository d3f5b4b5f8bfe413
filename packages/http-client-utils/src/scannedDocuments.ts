/*
 * Defines the options of a document scan and the shape of its result: a list of form keys, each
 * with a value or null and a confidence.
 */
import { z } from 'zod'

import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/* What the scan of a document finds for the fields of a case form. */

export const AIScanStrategy = defineEnum(['vertexAI', 'documentAI'])
export type AIScanStrategy = EnumValue<typeof AIScanStrategy>

export const AIScanContext = defineEnum(['newCaseForm', 'editCaseForm'])
export type AIScanContext = EnumValue<typeof AIScanContext>

/**
 * Parts may be null but not left out: the keys are nullable, not optional.
 */
export const IScannedAddressSchema = z.object({
  country: z.string().nullable(),
  firstName: z.string().nullable(),
  lastName: z.string().nullable(),
  address1: z.string().nullable(),
  address2: z.string().nullable(),
  city: z.string().nullable(),
  province: z.string().nullable(),
  zip: z.string().nullable(),
})

/**
 * The point has the shape of GeoJSON, with exactly two coordinates; a third one fails the tuple.
 */
export const IScannedLocationSchema = z.object({
  address: z.string(),
  location: z.object({
    type: z.literal('Point'),
    coordinates: z.tuple([z.number(), z.number()]),
  }),
})

const scannedValueSchema = z.union([
  z.string(),
  z.array(z.string()),
  z.number(),
  z.boolean(),
  IScannedAddressSchema,
  IScannedLocationSchema,
])

/**
 * An array rather than a record, so the schema lets the same key appear twice.
 */
export const IScannedResultSchema = z.array(
  z.object({ key: z.string(), value: scannedValueSchema.nullable(), confidence: z.number() }),
)
export type ScannedResult = z.infer<typeof IScannedResultSchema>
