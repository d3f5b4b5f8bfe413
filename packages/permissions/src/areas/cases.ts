/*
 * Declares the permission sets for case handling: cases and their types, deadlines, triage, forms,
 * letters and Nylas grants. Each block pairs a constant of set ids with a grouping that lists what
 * each id grants. Many permissions come in an ANY and an OWN form, and the sets keep the two
 * levels apart except where a broader set lists both. Whether a write set also includes its reads
 * varies: deadline and triage definitions do, while cases, forms and letters do not.
 */
import type { EnumValue } from '@quillon/schema/defineEnum'

import { grouping } from '../PermissionSetGrouping'
import { PermissionType as P } from '../PermissionType'

export const CasePermissionSet = {
  View: 'case_view',
  ViewOwn: 'case_view_own',
  SubmitOwn: 'case_submit_own',
  Write: 'case_write',
  ViewForms: 'case_view_forms',
  WriteForms: 'case_write_forms',
  ViewLetters: 'case_view_letters',
  WriteLetters: 'case_write_letters',
  WriteStatus: 'case_write_status',
  ViewAppointments: 'case_view_appointments',
  ViewOwnAppointments: 'case_view_own_appointments',
  WriteAppointments: 'case_write_appointments',
  WriteOwnAppointments: 'case_write_own_appointments',
  Delete: 'case_delete',
} as const
export type CasePermissionSet = EnumValue<typeof CasePermissionSet>
/**
 * The own-level sets are not smaller copies of the general ones. P.LIST_OWN_CASE comes with
 * case_view_own, but P.GET_OWN_CASE comes with case_submit_own, so listing and opening one's own
 * cases take both. Changing a status needs case_write_status, because case_write omits it, and
 * letter downloads sit with writing letters rather than viewing them. The four ids ending the call
 * are marked unassignable; a new own-level set must be added there as well to be treated alike.
 */
export const casePermissionSetGrouping = grouping<CasePermissionSet>(
  'Case',
  {
    case_view: [
      P.GET_ANY_CASE,
      P.LIST_ANY_CUSTOM_FIELD,
      P.GET_ANY_FILE,
      P.LIST_ANY_CASE_STATUS,
      P.GET_ANY_CASE_SUMMARY,
    ],
    case_view_own: [P.LIST_OWN_CASE, P.LIST_ANY_CASE_TYPE, P.LIST_ANY_CASE_STATUS],
    case_write: [
      P.WRITE_ANY_CASE,
      P.POST_OWN_CASE,
      P.POST_ANY_FILE,
      P.POST_ANY_FILE_SCAN,
      P.IMPORT_ANY_CASE,
      P.WRITE_ANY_CASE_SUMMARY,
    ],
    case_delete: [P.DELETE_ANY_CASE],
    case_submit_own: [
      P.POST_OWN_CASE,
      P.POST_ANY_FILE,
      P.WRITE_OWN_CASE_FORM,
      P.GET_OWN_CASE,
      P.GET_OWN_CASE_FORM,
      P.GET_ANY_FORM,
      P.GET_NATIVE_OBJECT_EXTENSIONS,
      P.GET_ANY_FILE,
      P.LIST_ANY_CUSTOM_FIELD,
      P.LIST_ANY_FORM_CONTENT,
    ],
    case_view_forms: [
      P.GET_ANY_CASE_FORM,
      P.GET_OWN_CASE_FORM,
      P.GET_ANY_FILE,
      P.LIST_ANY_CUSTOM_FIELD,
      P.GET_ANY_FORM,
    ],
    case_write_forms: [
      P.WRITE_ANY_CASE_FORM,
      P.WRITE_OWN_CASE_FORM,
      P.POST_ANY_FILE,
      P.POST_ANY_FILE_SCAN,
    ],
    case_view_letters: [P.GET_ANY_CASE_LETTER],
    case_write_letters: [P.WRITE_ANY_CASE_LETTER, P.POST_ANY_FILE, P.POST_ANY_CASE_LETTER_DOWNLOAD],
    case_write_status: [P.WRITE_ANY_CASE_STATUS],
    case_view_appointments: [
      P.GET_ANY_APPOINTMENT,
      P.GET_ANY_ADMIN,
      P.GET_ANY_APPOINTMENT_AVAILABILITY,
      P.GET_OWN_NYLAS_ORGANIZATION_GRANT,
    ],
    case_view_own_appointments: [P.GET_OWN_APPOINTMENT],
    case_write_appointments: [P.WRITE_ANY_APPOINTMENT],
    case_write_own_appointments: [P.WRITE_OWN_APPOINTMENT, P.GET_OWN_APPOINTMENT_AVAILABILITY],
  },
  {
    unassignable: [
      'case_submit_own',
      'case_view_own',
      'case_view_own_appointments',
      'case_write_own_appointments',
    ],
  },
)

export const CaseTypePermissionSet = { View: 'case_type_view', Write: 'case_type_write' } as const
export type CaseTypePermissionSet = EnumValue<typeof CaseTypePermissionSet>
/**
 * Appointment types have no grouping of their own and follow case types: viewing reads them along
 * with availability, and writing changes and syncs them. Changing case type access therefore
 * changes appointment type access too.
 */
export const caseTypePermissionSetGrouping = grouping<CaseTypePermissionSet>('CaseType', {
  case_type_view: [
    P.GET_ANY_CASE_TYPE,
    P.LIST_ANY_CASE_TYPE,
    P.LIST_ANY_CUSTOM_FIELD,
    P.GET_ANY_APPOINTMENT_TYPE,
    P.GET_ANY_APPOINTMENT_AVAILABILITY,
  ],
  case_type_write: [
    P.WRITE_ANY_CASE_TYPE,
    P.WRITE_ANY_APPOINTMENT_TYPE,
    P.SYNC_ANY_APPOINTMENT_TYPE,
  ],
})

export const DeadlineDefinitionPermissionSet = {
  View: 'deadline_definition_view',
  Write: 'deadline_definition_write',
} as const
export type DeadlineDefinitionPermissionSet = EnumValue<typeof DeadlineDefinitionPermissionSet>
/**
 * The write set repeats all four reads and adds write and delete, so it works without the view
 * set, and there is no separate set for deleting. Instances are only ever read here; neither set
 * grants changing them.
 */
export const deadlineDefinitionPermissionSetGrouping = grouping<DeadlineDefinitionPermissionSet>(
  'DeadlineDefinition',
  {
    deadline_definition_view: [
      P.GET_ANY_DEADLINE_DEFINITION,
      P.LIST_ANY_DEADLINE_DEFINITION,
      P.GET_ANY_DEADLINE_INSTANCE,
      P.LIST_ANY_DEADLINE_INSTANCE,
    ],
    deadline_definition_write: [
      P.GET_ANY_DEADLINE_DEFINITION,
      P.LIST_ANY_DEADLINE_DEFINITION,
      P.WRITE_ANY_DEADLINE_DEFINITION,
      P.DELETE_ANY_DEADLINE_DEFINITION,
      P.GET_ANY_DEADLINE_INSTANCE,
      P.LIST_ANY_DEADLINE_INSTANCE,
    ],
  },
)

export const EligibilityDeadlineDefinitionPermissionSet = {
  View: 'eligibility_deadline_definition_view',
} as const
export type EligibilityDeadlineDefinitionPermissionSet = EnumValue<
  typeof EligibilityDeadlineDefinitionPermissionSet
>
/**
 * The grouping is named EligibilityUserInterface, not after its constant, and the triage grouping
 * below passes the same name. The name alone therefore does not tell the two apart; their set ids
 * do.
 */
export const eligibilityDeadlineDefinitionPermissionSetGrouping =
  grouping<EligibilityDeadlineDefinitionPermissionSet>('EligibilityUserInterface', {
    eligibility_deadline_definition_view: [P.LIST_ANY_ELIGIBILITY_DEADLINE_DEFINITION],
  })

export const EligibilityTriageDefinitionPermissionSet = {
  View: 'eligibility_triage_definition_view',
} as const
export type EligibilityTriageDefinitionPermissionSet = EnumValue<
  typeof EligibilityTriageDefinitionPermissionSet
>
export const eligibilityTriageDefinitionPermissionSetGrouping =
  grouping<EligibilityTriageDefinitionPermissionSet>('EligibilityUserInterface', {
    eligibility_triage_definition_view: [P.LIST_ANY_ELIGIBILITY_TRIAGE_DEFINITION],
  })

export const FormPermissionSet = {
  View: 'form_view',
  Write: 'form_write',
  ViewContents: 'form_view_contents',
  WriteContents: 'form_write_contents',
} as const
export type FormPermissionSet = EnumValue<typeof FormPermissionSet>
/**
 * Form definitions and form contents are granted separately, so form_write does not allow changing
 * contents. It does reach custom fields and their groups, which other sets only list, so a role
 * that edits forms can also alter fields used elsewhere.
 */
export const formPermissionSetGrouping = grouping<FormPermissionSet>('Form', {
  form_view: [P.GET_ANY_FORM, P.LIST_ANY_CUSTOM_FIELD],
  form_write: [P.WRITE_ANY_FORM, P.WRITE_ANY_CUSTOM_FIELD, P.POST_ANY_CUSTOM_FIELD_GROUP],
  form_view_contents: [P.GET_ANY_FORM_CONTENT, P.LIST_ANY_FORM_CONTENT],
  form_write_contents: [P.WRITE_ANY_FORM_CONTENT],
})

export const LetterPermissionSet = { View: 'letter_view', Write: 'letter_write' } as const
export type LetterPermissionSet = EnumValue<typeof LetterPermissionSet>
/**
 * These cover P.GET_ANY_LETTER and P.WRITE_ANY_LETTER, which differ from the case letter
 * permissions in case_view_letters and case_write_letters. Holding one pair gives nothing of the
 * other.
 */
export const letterPermissionSetGrouping = grouping<LetterPermissionSet>('Letter', {
  letter_view: [P.GET_ANY_LETTER],
  letter_write: [P.WRITE_ANY_LETTER],
})

export const NylasAdminGrantPermissionSet = {
  View: 'nylas_admin_grant_view',
  ViewOwn: 'nylas_admin_grant_view_own',
  Write: 'nylas_admin_grant_write',
  WriteOwn: 'nylas_admin_grant_write_own',
  Auth: 'nylas_admin_grant_auth',
} as const
export type NylasAdminGrantPermissionSet = EnumValue<typeof NylasAdminGrantPermissionSet>
/**
 * Auth and callback are granted together, as the two steps of one sign-in exchange. The general
 * sets do not include the own-level permissions: a role with nylas_admin_grant_write gets the ANY
 * permission alone. Unlike the own-level case sets, these are not marked unassignable.
 */
export const nylasAdminGrantPermissionSetGrouping = grouping<NylasAdminGrantPermissionSet>(
  'NylasAdminGrant',
  {
    nylas_admin_grant_auth: [P.POST_NYLAS_AUTH, P.POST_NYLAS_CALLBACK],
    nylas_admin_grant_view: [P.GET_ANY_NYLAS_ADMIN_GRANT],
    nylas_admin_grant_view_own: [P.GET_OWN_NYLAS_ADMIN_GRANT],
    nylas_admin_grant_write: [P.WRITE_ANY_NYLAS_ADMIN_GRANT],
    nylas_admin_grant_write_own: [P.WRITE_OWN_NYLAS_ADMIN_GRANT],
  },
)

export const QuendaDeadlineDefinitionPermissionSet = {
  View: 'quenda_deadline_definition_view',
} as const
export type QuendaDeadlineDefinitionPermissionSet = EnumValue<
  typeof QuendaDeadlineDefinitionPermissionSet
>
/**
 * Uses its own Quenda list permission, so the general deadline_definition_view set does not grant
 * it. As with the eligibility pair, the grouping name is shared with the triage block that
 * follows.
 */
export const quendaDeadlineDefinitionPermissionSetGrouping =
  grouping<QuendaDeadlineDefinitionPermissionSet>('QuendaUserInterface', {
    quenda_deadline_definition_view: [P.LIST_ANY_QUENDA_DEADLINE_DEFINITION],
  })

export const QuendaTriageDefinitionPermissionSet = {
  View: 'quenda_triage_definition_view',
} as const
export type QuendaTriageDefinitionPermissionSet = EnumValue<
  typeof QuendaTriageDefinitionPermissionSet
>
export const quendaTriageDefinitionPermissionSetGrouping =
  grouping<QuendaTriageDefinitionPermissionSet>('QuendaUserInterface', {
    quenda_triage_definition_view: [P.LIST_ANY_QUENDA_TRIAGE_DEFINITION],
  })

export const TriageDefinitionPermissionSet = {
  View: 'triage_definition_view',
  Write: 'triage_definition_write',
} as const
export type TriageDefinitionPermissionSet = EnumValue<typeof TriageDefinitionPermissionSet>
/**
 * Writing includes both reads as well as delete, so triage_definition_write can stand alone. The
 * eligibility and Quenda triage lists have their own permissions and are not opened by either set.
 */
export const triageDefinitionPermissionSetGrouping = grouping<TriageDefinitionPermissionSet>(
  'TriageDefinition',
  {
    triage_definition_view: [P.GET_ANY_TRIAGE_DEFINITION, P.LIST_ANY_TRIAGE_DEFINITION],
    triage_definition_write: [
      P.GET_ANY_TRIAGE_DEFINITION,
      P.LIST_ANY_TRIAGE_DEFINITION,
      P.WRITE_ANY_TRIAGE_DEFINITION,
      P.DELETE_ANY_TRIAGE_DEFINITION,
    ],
  },
)
