/*
 * Types the filters that callers can send with list and look-up requests. Shapes built on
 * `ListQuery` add only optional filters of their own, so a caller names just the ones it needs.
 * The shapes without it stand alone and, apart from `CaseObjectLinkQuery`, have fields that must
 * be given. Closed sets of values come from the vocabulary modules, while several `status` filters
 * are plain strings that the compiler does not check.
 */
import type { ListQuery } from '@quillon/http-client-utils/listing'

import type { OrviaProductType } from './caseTypes'
import type {
  AppointmentStatus,
  AppointmentTypeStatus,
  NylasProvider,
} from '../vocabulary/appointment'
import type {
  CaseCreatedInterface,
  CaseObjectLinkType,
  CasePriority,
  CaseStatusStage,
} from '../vocabulary/case'
import type { FormType } from '../vocabulary/form'
import type { CaseLetterSentStatus } from '../vocabulary/letter'
import type { OrviaMetricType } from '../vocabulary/metric'

export type CaseStatusQuery = ListQuery & {
  status?: string
  caseTypeId?: string
}

export type CaseTypeQuery = ListQuery & {
  status?: string
  riderInterfaceVisibility?: boolean
  product?: OrviaProductType
}

/** "null" asks for cases without priority. */
type PriorityFilter = CasePriority | 'null'

export type CaseQuery = ListQuery & {
  statusId?: string | string[]
  userId?: string
  caseTypeId?: string
  /** An empty text asks for cases that nobody handles. */
  assignedTo?: string
  /**
   * The deadline bounds are strings while the last-activity bounds below are numbers, so a value
   * cannot pass from one pair to the other without conversion.
   */
  fromTimerDeadlineTs?: string
  toTimerDeadlineTs?: string
  fromLastActivityAt?: number
  toLastActivityAt?: number
  riderInterfaceVisibility?: boolean
  stages?: CaseStatusStage[]
  isArchived?: boolean
  /** Only cases in which all these forms are filled in. */
  formIds?: string[]
  createdInterface?: CaseCreatedInterface
  product?: OrviaProductType
  /**
   * Takes one value or a list: `['high', 'null']` type-checks and names both high priority and no
   * priority. The `'null'` here is text; a real null is not accepted.
   */
  priority?: PriorityFilter | PriorityFilter[]
}

export type CaseSearchQuery = ListQuery & {
  userIds?: string[]
  search?: string
  product?: OrviaProductType
}

export type CaseObjectLinkQuery = {
  objectType?: CaseObjectLinkType
  linkTypeId?: string
}

export type FormQuery = ListQuery & {
  status?: string
  caseTypeId?: string
  type?: FormType
}

export type FormContentQuery = ListQuery & {
  formId?: string
  status?: string
}

export type CaseFormQuery = ListQuery & {
  caseId?: string
  formId?: string
  formKey?: string
}

export type LetterQuery = ListQuery & {
  status?: string
  caseTypeId?: string
}

export type CaseLetterQuery = ListQuery & {
  caseId?: string
  letterId?: string
  creatorId?: string
  status?: string
  userId?: string
  /**
   * A list even for a single value, as in `['sent']`, unlike the plain `status` above.
   */
  sentStatus?: CaseLetterSentStatus[]
  fromSentTs?: number
  toSentTs?: number
  caseTypeId?: string
  product?: OrviaProductType
}

export type NylasOrganizationGrantQuery = ListQuery & {
  organizationId?: string
  grantId?: string
  isEnabled?: boolean
}

export type NylasAdminGrantQuery = ListQuery & {
  userId?: string
  grantId?: string
  provider?: NylasProvider
}

export type AppointmentTypeQuery = ListQuery & {
  caseTypeId?: string
  status?: AppointmentTypeStatus
}

/**
 * Both ends of the window are required, so an open-ended range does not type-check.
 */
export type AvailabilityQuery = {
  fromTs: number
  toTs: number
}

export type AppointmentQuery = ListQuery & {
  appointmentTypeId?: string
  caseId?: string
  riderId?: string
  adminId?: string
  fromStartTs?: number
  toStartTs?: number
  fromEndTs?: number
  toEndTs?: number
  status?: AppointmentStatus
  showCancelled?: boolean
}

export type OrviaMetricsQuery = {
  metricTypes: OrviaMetricType[]
  fromTs: number
  toTs: number
  caseTypeIds?: string[]
  adminIds?: string[]
  groupIds?: string[]
}

export type PublicCaseTypeQuery = {
  caseTypeKey: string
  organizationId: string
}

/**
 * Names the form by keys instead of ids, together with the organisation; only the case may be left
 * out.
 */
export type PublicFormQuery = {
  organizationId: string
  caseTypeKey: string
  formKey: string
  caseId?: string
}
