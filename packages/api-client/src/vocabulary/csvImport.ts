/*
 * Describes the outcome of a CSV import, with schemas for its two possible answers. A type literal
 * tells them apart: a success carries the rows that failed along with counts, a failure carries
 * only errors about the file as a whole. Both kinds of error pair a message with a category from
 * their own list, so a fatal category is not accepted on a row error.
 */
import { z } from 'zod'

import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const ImportResultType = defineEnum(['success', 'fail'])
export type ImportResultType = EnumValue<typeof ImportResultType>

/**
 * The second argument gives 'uuid' the member name UUID; names taken from the values only get a
 * capital first letter, as Success does from 'success'.
 */
export const ImportColumnType = defineEnum(
  ['text', 'number', 'integer', 'uuid', 'date', 'time', 'phone', 'boolean'],
  { UUID: 'uuid' },
)
export type ImportColumnType = EnumValue<typeof ImportColumnType>

/**
 * Categories for csvFatalErrorSchema, which has no row index because these concern the file as a
 * whole.
 */
export const ImportFatalErrorCategory = defineEnum([
  'noColumns',
  'noRows',
  'missingRequiredColumn',
  'invalidMetadataColumn',
  'inactiveMetadataColumn',
  'invalidCsv',
  'serverError',
])
export type ImportFatalErrorCategory = EnumValue<typeof ImportFatalErrorCategory>

/**
 * Categories for csvRowErrorSchema, where a row index is required but the column name may be
 * absent.
 */
export const ImportErrorCategory = defineEnum(
  [
    'numberFormatting',
    'dateFormatting',
    'timeFormatting',
    'phoneNumberFormatting',
    'uuidFormatting',
    'booleanFormatting',
    'riderIdFormatting',
    'unknownEnumValue',
    'valueOutsideLimit',
    'missingRequiredValue',
    'featureDisabled',
    'entityNotFound',
    'entityValidation',
    'geocodeConversion',
    'incompatibleWithExistingData',
    'unknownPersistenceError',
    'fileMissingFromTemporaryBucket',
    'fileColumnValidation',
    'fileColumnUnexpectedError',
    'addressColumnValidation',
    'invalidBreakFormat',
  ],
  { UUIDFormatting: 'uuidFormatting' },
)
export type ImportErrorCategory = EnumValue<typeof ImportErrorCategory>

/** What is wrong with the whole file. */
export const csvFatalErrorSchema = z.object({
  message: z.string(),
  category: z.enum(ImportFatalErrorCategory),
  metadata: z.record(z.string(), z.unknown()).optional(),
})

/** What is wrong with one row of the file. */
export const csvRowErrorSchema = z.object({
  message: z.string(),
  rowIndex: z.number(),
  columnName: z.string().optional(),
  itemFieldName: z.string().optional().describe('The field of the imported record'),
  category: z.enum(ImportErrorCategory),
  metadata: z.record(z.string(), z.unknown()).optional(),
})

/** A successful import can still have left out rows. */
export const importSuccessfulResponseSchema = z.object({
  type: z.literal(ImportResultType.Success),
  errorCsvString: z.string(),
  errors: z.array(csvRowErrorSchema),
  successCount: z.number(),
  failedCount: z.number(),
})

/**
 * Has no counts and no CSV of errors, so check the type before reading either.
 */
export const importFatalErrorResponseSchema = z.object({
  type: z.literal(ImportResultType.Fail),
  fatalErrors: z.array(csvFatalErrorSchema),
})
