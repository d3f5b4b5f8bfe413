import type { StoredRecord } from '@quillon/api-client/records/storedRecord'
import type { CustomFieldType } from '@quillon/api-client/vocabulary/customField'

import type { SmartScanFile } from './files'
import type {
  ConditionBranching,
  FormContentStage,
  FormContentStatus,
  FormContentType,
  FormContentVisibility,
  FormStatus,
  FormType,
} from '../vocabulary/form'

export type Form = StoredRecord & {
  name: string
  /** Name shown instead of `name`. */
  displayName: string | null
  description: string
  key: string
  caseTypeId: string
  /** The custom-field group holding the form's fields. */
  fieldGroupId: string
  status: FormStatus
  type: FormType
  order: string
  /** The appointment type the form belongs to, null for a standard form. */
  appointmentTypeId?: string | null
}

/** One section of a form. */
export type FormContent = {
  id: string
  name?: string
  createdAt: number
  updatedAt: number
  formId: string
  status: FormContentStatus
  type?: FormContentType
  riderInterfaceVisibility?: FormContentVisibility
  order: string
  content: string
  stage?: FormContentStage
  /** Branching rules of a conditional section. */
  conditions?: ConditionBranchingRules[] | null
}

export type ConditionBranchingRules = {
  rules?: JsonLogicRule[]
  operator?: ConditionBranching | null
  /** The section to go on with when the rules hold. */
  skipToContentId?: string
}

type JsonLogicOperand = { var: string } | string | boolean

export type JsonLogicRule = {
  '=='?: [JsonLogicOperand, JsonLogicOperand]
}

/** A filled form of a case. */
export type CaseForm = StoredRecord & {
  caseId: string
  formId: string
  /** The form's answers, field key -> value. */
  metadata: Record<string, unknown>
  smartScanFile: SmartScanFile
  smartScanFiles: SmartScanFile[] | null
}

/** A form as the public intake page gets it. */
export type PublicOrviaForm = {
  id: string
  name: string
  displayName?: string | null
  type: FormType
  organizationTerms?: { termsOfUseUrl: string; privacyPolicyUrl: string }
  customFields?: CustomFieldResponse[]
  formContents?: FormContent[]
  submitted: boolean
}

/** One field of a public form. */
export type CustomFieldResponse = StoredRecord & {
  status: 'active' | 'archived'
  type: Exclude<CustomFieldType, 'passFail'>
  fieldGroupId: string
  key: string
  label: string
  isRequired: boolean
  hint: string | null
  choices: { label: string; value: string }[] | null
  textType: 'singleLine' | 'multiLine' | null
  order: string
  riderInterfaceVisibility: CustomFieldVisibility
  driverInterfaceVisibility: CustomFieldVisibility
  isAvailableToDriverInterface?: boolean
  isAvailableToRiderInterface?: boolean
  isSearchable?: boolean
  calculationConfig?: Record<string, unknown> | null
  allowMediaUploads?: boolean | null
  additionalConfiguration?: AdditionalConfiguration
}

export type CustomFieldVisibility = 'hidden' | 'view' | 'edit'

export type AdditionalConfiguration = AddressFieldConfig | SingleChoiceFieldConfig

export type SingleChoiceFieldConfig = {
  displayType?: 'dropdown' | 'radio'
}

export type AddressFieldConfig = {
  hideNameFields?: boolean
  defaultCountryCode?: string | null
  /** Refuses an address that is only partly filled in. */
  strictValidation?: boolean
}
