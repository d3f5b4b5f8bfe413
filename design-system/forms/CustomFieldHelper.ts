import type { z } from 'zod'

import { CustomFieldType } from '@quillon/api-client/vocabulary/customField'
import type { CustomField } from '@quillon/api-client/vocabulary/customFieldSchemas'

import { Logger } from '@/app-core/logging/Logger'

import {
  addressSchemaValidation,
  defaultValidation,
  fileSchemaValidation,
  toggleSchemaValidation,
  typeRules,
  type Choices,
} from './customFieldRules'
import {
  joinFields,
  type FormFieldDefinition,
  type FormFields,
  type FormValues,
} from './FormFieldDefinition'

const emptyValues: Partial<Record<CustomFieldType, unknown>> = {
  [CustomFieldType.Address]: { version: 1, country: 'US' },
  [CustomFieldType.NpsScore]: '',
  [CustomFieldType.Toggle]: false,
}
const typesWithoutStart: readonly string[] = [CustomFieldType.PassFail, CustomFieldType.Location]

/** Makes forms of the fields that an organisation has added, whatever its administrators typed. */
export const CustomFieldHelper = {
  defaultValidation,
  toggleSchemaValidation,
  fileSchemaValidation,
  addressSchemaValidation,

  /** Fields that can't be built are left out, so that one of them never stops the form. */
  buildFields: (customFields: readonly CustomField[]): FormFields =>
    joinFields(
      customFields.flatMap((customField) => CustomFieldHelper.buildField(customField) ?? []),
    ),

  buildField(customField: CustomField): FormFieldDefinition | undefined {
    try {
      const { key, type, choices, isRequired } = customField
      // Without a name nobody would know what to answer.
      const label = customField.label?.trim() ? customField.label : key
      const schema = CustomFieldHelper.buildSchemaForField(type, choices, isRequired, label)
      return schema && { ...customField, label, schema }
    } catch (error) {
      Logger.error('Failed to build custom field schema', { error, extra: { customField } })
      return undefined
    }
  },

  /** Nothing for a type without a rule. Phone numbers can only be checked asynchronously. */
  buildSchemaForField(
    type: string,
    choices: Choices,
    isRequired: boolean,
    label: string,
  ): z.ZodType | undefined {
    const typeRule = Object.hasOwn(typeRules, type) ? typeRules[type] : undefined
    if (!typeRule) return undefined
    const [buildRule, validation] = typeRule
    return validation(buildRule(choices), isRequired).describe(label)
  },

  /** What the form starts with: stored values, so far as their fields still allow them. */
  buildInitialValues: (
    existing: Readonly<FormValues>,
    customFields: readonly CustomField[],
  ): FormValues =>
    Object.fromEntries(
      customFields.flatMap((customField) => {
        if (!customField?.key) return []
        const { key, type } = customField
        if (Object.hasOwn(existing, key) && existing[key] !== undefined) {
          return [[key, keepAllowed(existing[key], customField)]]
        }
        const isKnown = Object.values(CustomFieldType).includes(type)
        return isKnown && !typesWithoutStart.includes(type) ? [[key, emptyValues[type]]] : []
      }),
    ),
}

function keepAllowed(value: unknown, { type, choices }: CustomField): unknown {
  if (!choices) return value
  const isAllowed = (each: unknown) => choices.some((choice) => choice?.value === each)
  if (type === CustomFieldType.SingleChoice) return isAllowed(value) ? value : undefined
  if (type !== CustomFieldType.MultipleChoice) return value
  const allowed = Array.isArray(value) ? value.filter(isAllowed) : []
  return allowed.length ? allowed : undefined
}
