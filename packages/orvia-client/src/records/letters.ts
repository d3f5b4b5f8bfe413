import type { StoredRecord } from '@quillon/api-client/records/storedRecord'

import type { File } from './files'
import type { CaseLetterSentStatus, CaseLetterStatus, LetterStatus } from '../vocabulary/letter'

/** A letter template of a case type. */
export type Letter = StoredRecord & {
  name: string
  content: string
  caseTypeId: string
  status: LetterStatus
  mailingAddressFieldId: string | null
  fileNameTemplate: string | null
}

/** A letter generated for a case. */
export type CaseLetter = StoredRecord & {
  caseId: string
  letterId: string
  file: File
  creatorId: string | null
  status?: CaseLetterStatus
  sentStatus: CaseLetterSentStatus
  sentTs: number | null
  sentById: string | null
  mailingAddress?: NullableAddress | null
  /** Short-lived signed link to the letter file. */
  fileUrl?: string
}

export type NullableAddress = {
  version?: number
  company?: string
  firstName?: string
  lastName?: string
  address1?: string
  address2?: string
  city?: string
  province?: string
  zip?: string
  /** Two letters, as in ISO 3166-1. */
  country?: string
  phone?: string
}

export type CaseLetterGenerationOptions = {
  useLargeFont?: boolean
}
