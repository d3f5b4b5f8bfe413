import type { StoredRecord } from '@quillon/api-client/records/storedRecord'
import type { ProductType } from '@quillon/api-client/vocabulary/product'

import type { CaseObjectLinkType, CaseStatusStage, CaseStatusStatus } from '../vocabulary/case'
import type {
  CaseTypeStatus,
  CaseTypeTemplate,
  CaseTypeTemplateStatus as CaseTypeTemplateActivationStatus,
} from '../vocabulary/caseType'

/** The products that manage cases. */
export type OrviaProductType = Extract<ProductType, 'quenda' | 'orvia'>

export type CaseType = StoredRecord & {
  key: string
  name: string
  status: CaseTypeStatus
  timerLimitTs?: number | null
  riderInterfaceVisibility?: boolean
  /** Name shown to riders instead of `name`. */
  riderInterfaceName?: string | null
  /** Key of the default form for creating a case. */
  defaultFormKey?: string | null
  defaultFormForOps?: string | null
  /** Case creation requires form data (default or secondary form). */
  requireForm?: boolean
  /** Key of the optional second form at case creation. */
  secondaryFormKey?: string | null
  product: OrviaProductType
  /** Prompt for the case summary; null turns summaries off. */
  summaryPrompt: string | null
  /** One to three upper-case letters put before case numbers. */
  displayIdPrefix: string | null
  templateKey: string | null
}

export type CaseStatus = StoredRecord & {
  caseTypeId: string
  status: CaseStatusStatus
  stage: CaseStatusStage
  label: string
  key: string
  /** Sort key among the case type's statuses. */
  order: string
  /** A `CaseStatusTheme`, or a colour that is newer than this list. */
  theme: string | null
  /** Label shown to riders instead of `label`. */
  riderInterfaceLabel?: string | null
}

export type CaseTypeTag = StoredRecord & {
  caseTypeId: string
  organizationId: string
  title: string
  description: string | null
  /** Sort key among the case type's tags. */
  order: string
}

/** A kind of platform object that cases of a type can link to. */
export type CaseTypeObjectLink = {
  id: string
  caseTypeId: string
  /** The kind of object cases of this type can link to. */
  objectType: CaseObjectLinkType
  /** Sort key among the case type's link kinds. */
  order: string
  createdAt: number
  updatedAt: number
}

/** How far an organisation has taken up a template. */
export type CaseTypeTemplateStatus = {
  template: CaseTypeTemplate
  status: CaseTypeTemplateActivationStatus
  caseTypeId: string | null
}
