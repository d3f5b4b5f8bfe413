/*
 * Describes the record of a stored file and lists the MIME types and extensions accepted for
 * uploads, with narrower lists for riders and drivers and separate ones for audio and video. The
 * lists are plain data kept in parallel by hand, so a new format belongs in both the MIME and the
 * extension list.
 */
import { z } from 'zod'

/** The record of a stored file. */
export const IFileResponseSchema = z.object({
  id: z.string(),
  name: z.string(),
  size: z.number(),
  format: z.string(),
})
export type FileResponse = z.infer<typeof IFileResponseSchema>

export const ACCEPTED_FILE_UPLOAD_MIME_TYPES = [
  'application/pdf',
  'text/csv',
  'text/plain',
  'image/jpeg',
  'image/png',
  'application/vnd.ms-excel',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
]

export const ACCEPTED_FILE_UPLOAD_MIME_TYPES_FOR_RIDERS_DRIVERS = [
  'application/pdf',
  'image/jpeg',
  'image/png',
]

export const ACCEPTED_MEDIA_UPLOAD_MIME_TYPES = [
  'video/mp4',
  'video/quicktime',
  'video/webm',
  'audio/mpeg',
  'audio/wav',
  'audio/mp4',
]

/**
 * One entry longer than its MIME counterpart, because .jpg and .jpeg are both image/jpeg.
 */
export const ACCEPTED_FILE_EXTENSION_TYPES = [
  '.pdf',
  '.csv',
  '.jpg',
  '.jpeg',
  '.png',
  '.xls',
  '.xlsx',
  '.txt',
]

export const ACCEPTED_FILE_EXTENSION_TYPES_FOR_RIDERS_DRIVERS = ['.pdf', '.jpg', '.jpeg', '.png']

export const ACCEPTED_MEDIA_UPLOAD_EXTENSION_TYPES = [
  '.mp4',
  '.mov',
  '.webm',
  '.mp3',
  '.wav',
  '.m4a',
]

export const ACCEPTED_PHOTO_EXTENSION_TYPES_FOR_RIDER_IMPORT = ['.jpg', '.jpeg', '.png']
