/*
 * Declares two closed string sets for uploads, each as a runtime enum and the type derived from
 * it.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const UploadBucket = defineEnum(['import', 'file'])
export type UploadBucket = EnumValue<typeof UploadBucket>

/** Whose photo an upload is. */
export const SubjectType = defineEnum(['admin', 'rider', 'driver'])
export type SubjectType = EnumValue<typeof SubjectType>
