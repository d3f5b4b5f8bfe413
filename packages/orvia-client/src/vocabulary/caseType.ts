/*
 * Lists the states of case types and of their templates, with a matching type for each list. Only
 * templates have `'inactive'`, so the two status types are not interchangeable.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const CaseTypeStatus = defineEnum(['active', 'archived'])
export type CaseTypeStatus = EnumValue<typeof CaseTypeStatus>

export const CaseTypeTemplate = defineEnum(['incident'])
export type CaseTypeTemplate = EnumValue<typeof CaseTypeTemplate>

/** Whether an organisation uses a template. */
export const CaseTypeTemplateStatus = defineEnum(['inactive', 'active', 'archived'])
export type CaseTypeTemplateStatus = EnumValue<typeof CaseTypeTemplateStatus>
