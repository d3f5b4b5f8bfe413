/*
 * Holds the ready-made case types as plain data and answers questions about them. The three
 * predicates go through getTemplateDefinition and accept a missing template, so a caller can pass
 * on whatever a case type has without a check of its own. Nothing here sends a request or changes
 * the data.
 */
import { CustomFieldType } from '@quillon/api-client/vocabulary/customField'

import { incidentCategories } from './incidentCategories'
import { CaseObjectLinkType } from './vocabulary/case'
import { CaseTypeTemplate } from './vocabulary/caseType'

export type CaseTypeTemplateField = {
  key: string
  name: string
  type: CustomFieldType
  description: string
  isRequired: boolean
  /**
   * Set just for fields that are picked from a list; of the incident fields, category alone has
   * it.
   */
  choices?: { value: string; label: string }[]
}

export type CaseTypeTemplateDefinition = {
  template: CaseTypeTemplate
  name: string
  description: string
  key: string
  objectLinks: CaseObjectLinkType[]
  form: { name: string; key: string; description: string; fields: CaseTypeTemplateField[] }
}

/** Ready-made case types that an organisation can take up with one call. */
export const CASE_TYPE_TEMPLATES: Record<CaseTypeTemplate, CaseTypeTemplateDefinition> = {
  incident: {
    template: CaseTypeTemplate.Incident,
    name: 'Incidents',
    description:
      'Track and manage incidents that occur during service operations. Includes duty and request linking.',
    key: 'incidents',
    objectLinks: [CaseObjectLinkType.Duty, CaseObjectLinkType.Request],
    form: {
      name: 'Incident Report',
      key: 'incidentReport',
      description: 'Form for documenting incident details',
      fields: [
        {
          key: 'incidentDateTime',
          name: 'Incident Date & Time',
          type: CustomFieldType.Datetime,
          description: 'When did the incident occur?',
          isRequired: true,
        },
        {
          key: 'description',
          name: 'Description',
          type: CustomFieldType.Text,
          description: 'Describe what happened',
          isRequired: true,
        },
        {
          key: 'category',
          name: 'Category',
          type: CustomFieldType.SingleChoice,
          description: 'Type of incident',
          isRequired: true,
          choices: incidentCategories,
        },
        {
          key: 'location',
          name: 'Incident Location',
          type: CustomFieldType.Location,
          description: 'Where did the incident occur?',
          isRequired: false,
        },
      ],
    },
  },
}

/**
 * Reads the vocabulary and not the table below it; the Record type makes the compiler demand a
 * definition for each value of that vocabulary.
 */
export function getAvailableTemplates(): CaseTypeTemplate[] {
  return Object.values(CaseTypeTemplate)
}

/**
 * The result may be undefined although the table is complete by type, because a value from outside
 * can hold a template that this build doesn't know.
 */
export function getTemplateDefinition(
  template: CaseTypeTemplate,
): CaseTypeTemplateDefinition | undefined {
  return CASE_TYPE_TEMPLATES[template]
}

type MaybeTemplate = CaseTypeTemplate | null | undefined

export function isTemplateFormKey(template: MaybeTemplate, formKey: string): boolean {
  // An unknown template gives undefined here, which equals no string, so the answer is false.
  return !!template && getTemplateDefinition(template)?.form.key === formKey
}

export function isTemplateObjectLink(
  template: MaybeTemplate,
  objectType: CaseObjectLinkType,
): boolean {
  // The double negation turns the undefined of an unknown template into false.
  return !!template && !!getTemplateDefinition(template)?.objectLinks.includes(objectType)
}

/**
 * Compares with the keys of the fields alone: 'category' is found, while the form's own key
 * 'incidentReport' is not.
 */
export function isTemplateFormFieldKey(template: MaybeTemplate, fieldKey: string): boolean {
  return (
    !!template && !!getTemplateDefinition(template)?.form.fields.some(({ key }) => key === fieldKey)
  )
}
