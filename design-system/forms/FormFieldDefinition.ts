import type { z } from 'zod'

import {
  CustomFieldType,
  CustomFieldVisibility,
  type CustomFieldTextType,
} from '@quillon/api-client/vocabulary/customField'
import type { EnumValue } from '@quillon/schema/defineEnum'

import type { TextFieldProps } from '../fields/TextField'

/** Kinds of fields that only the app's own forms have. */
export const RiderFormFields = { Password: 'password' } as const
export type RiderFormFields = EnumValue<typeof RiderFormFields>

export type FormFieldDefinition = {
  key: string
  label: string
  type: CustomFieldType | RiderFormFields
  /** What the value has to be. */
  schema: z.ZodType
  /** Marks the field; whether an empty value fails is up to `schema`. */
  isRequired: boolean
  isDisabled?: boolean
  hint?: string | null
  choices?: { label: string; value: string }[] | null
  textType?: CustomFieldTextType | null
  /** How a phone's keyboard helps with a text. */
  keyboard?: Pick<
    TextFieldProps,
    'autoCapitalize' | 'autoComplete' | 'autoCorrect' | 'keyboardType'
  >
  /** Fields to view are shown, but not to be changed. */
  riderInterfaceVisibility?: CustomFieldVisibility
}

/** The fields of a form in drawing order, each with a key of its own. */
export type FormFields = readonly FormFieldDefinition[]
export type FormValues = Record<string, unknown>
export type FormErrors = Record<string, { message?: string } | undefined>

/** One form's fields out of several lists. A field replaces an earlier one with the same key. */
export const joinFields = (...lists: FormFields[]): FormFields => [
  ...new Map(lists.flat().map((field) => [field.key, field])).values(),
]

const typesWithInput: readonly string[] = [
  CustomFieldType.Text,
  CustomFieldType.Number,
  CustomFieldType.Toggle,
  CustomFieldType.Date,
  CustomFieldType.Datetime,
  CustomFieldType.Address,
  CustomFieldType.File,
  CustomFieldType.PhoneNumber,
  RiderFormFields.Password,
]
const choiceTypes: readonly string[] = [
  CustomFieldType.SingleChoice,
  CustomFieldType.MultipleChoice,
]

/** Whether the rider gets to see the field at all. */
export const hasInput = ({ type, choices }: Pick<FormFieldDefinition, 'type' | 'choices'>) =>
  choiceTypes.includes(type) ? Boolean(choices) : typesWithInput.includes(type)

/** Shown, but not to be changed. */
export const isFixed = ({
  isDisabled,
  riderInterfaceVisibility,
}: Pick<FormFieldDefinition, 'isDisabled' | 'riderInterfaceVisibility'>) =>
  isDisabled === true || riderInterfaceVisibility === CustomFieldVisibility.View

/** A choice without options can't be made. */
export const canBeFilled = (field: Omit<FormFieldDefinition, 'schema'>) =>
  hasInput(field) &&
  !isFixed(field) &&
  (!choiceTypes.includes(field.type) || Boolean(field.choices?.length))
