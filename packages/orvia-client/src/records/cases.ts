import type { StoredRecord } from '@quillon/api-client/records/storedRecord'

import type { OrviaProductType } from './caseTypes'
import type {
  CaseCreatedInterface,
  CasePriority,
  CaseTimerEventType,
  UserType,
} from '../vocabulary/case'

export type Case = StoredRecord & {
  lastActivityAt?: number
  /** The user the case is about. */
  userId: string
  caseTypeId: string
  statusId: string
  assignedTo?: string | null
  note: string | null
  /** Seconds. */
  timerLimitTs?: number | null
  /** Every start and stop of the case timer. */
  timerEvents?: CaseTimerEvents[] | null
  /** Deadline; computed only while the latest timer event is a start. */
  timerDeadlineTs?: number | null
  isArchived?: boolean
  createdInterface: CaseCreatedInterface | null
  product?: OrviaProductType
  priority?: CasePriority | null
  userType?: UserType
  displayId?: string | null
}

export type CaseTimerEvents = {
  type: CaseTimerEventType | null
  eventTs: number
}

/** The answers to a form that are sent along with a new case. */
export type CaseFormData = {
  formId: string
  metadata: Record<string, unknown>
}

/** One hit of the case search. */
export type CaseSearchItem = StoredRecord & {
  /** The user the case is about. */
  user: { id?: string; name?: string }
  assignedTo: { id?: string | null; name?: string | null }
  caseTypeKey: string
  caseTypeName: string
  caseStatusLabel: string
  caseStatusTheme: string
  product?: OrviaProductType
}

/** A case-type tag attached to a case. */
export type CaseTag = StoredRecord & {
  caseId: string
  caseTypeTagId: string
  title: string
  organizationId: string
}

/** A link from a case to a platform object. */
export type CaseObjectLink = {
  id: string
  linkTypeId: string
  objectId: string
  createdAt: number
  updatedAt: number
}

export type CommentResponse = StoredRecord & {
  objectType: 'case'
  objectId: string
  author: AdminAuthor
  content: string
}

export type AdminAuthor = {
  type: 'admin'
  userId: string
}
