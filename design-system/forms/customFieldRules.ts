import { z } from 'zod'

import { CustomFieldType } from '@quillon/api-client/vocabulary/customField'
import { IFileResponseSchema } from '@quillon/http-client-utils/files'

import { st } from '@/locales'

import { AddressInputRequiredFields, addressParts } from './AddressInputRequiredFields'
import { loadPhones } from '../phone/loadPhones'

export type Choices = readonly { value: string }[] | null

/** Adds to a type's rule what "required" means for it. */
export type Validation = (rule: z.ZodType, isRequired: boolean) => z.ZodType

/** Stored values may be null where nothing is required. */
const demand =
  (isDone: (value: unknown) => boolean): Validation =>
  (rule, isRequired) =>
    isRequired
      ? z.unknown().refine(isDone, st.screens.setProfile.fieldRequired()).pipe(rule)
      : rule.nullish()

const partOf = (value: unknown, part: string) => (value as Record<string, unknown> | null)?.[part]

export const defaultValidation = demand(
  (value) =>
    value !== undefined && value !== null && value !== '' && !(Array.isArray(value) && !value[0]),
)
export const toggleSchemaValidation = demand((value) => value === true)
export const fileSchemaValidation = demand((value) => Boolean(partOf(value, 'id')))
export const addressSchemaValidation = demand((value) =>
  addressParts.every((part) => !AddressInputRequiredFields[part] || partOf(value, part)),
)
const neverRequired: Validation = (rule) => rule.nullish()

/** What was stored before a field changed its type still counts as far as it can be read. */
const text = () =>
  z.preprocess((value) => (typeof value === 'number' ? String(value) : value), z.string())
const number = (message?: string) =>
  z.preprocess(
    (value) => (typeof value === 'string' && value.trim() ? Number(value) : value),
    z.number(message),
  )

const choice = (choices: Choices, type: string) => {
  if (!choices) throw new Error(`CustomFieldType.${type} expected to have choices defined`)
  const values = choices.map(({ value }) => value)
  return z.string().refine((value) => values.includes(value))
}

const isNothingOrPhoneNumber = async (value: string) =>
  !value || (await loadPhones()).isPhoneNumber(value)

const plainNumber = () => number(st.screens.setProfile.validateNumber())

type TypeRule = [rule: (choices: Choices) => z.ZodType, validation: Validation]

/** Types that are missing here have no form that a rider could fill. */
export const typeRules: Partial<Record<string, TypeRule>> = {
  [CustomFieldType.Text]: [text, defaultValidation],
  [CustomFieldType.Number]: [plainNumber, defaultValidation],
  [CustomFieldType.NpsScore]: [plainNumber, defaultValidation],
  [CustomFieldType.Date]: [
    () => z.string().regex(/^\d{4}-\d{2}-\d{2}$/, st.screens.setProfile.validateDate()),
    defaultValidation,
  ],
  [CustomFieldType.Datetime]: [() => number(), defaultValidation],
  [CustomFieldType.Toggle]: [() => z.boolean(), toggleSchemaValidation],
  [CustomFieldType.PassFail]: [() => z.boolean(), defaultValidation],
  [CustomFieldType.SingleChoice]: [(choices) => choice(choices, 'SingleChoice'), defaultValidation],
  [CustomFieldType.MultipleChoice]: [
    (choices) => z.array(choice(choices, 'MultipleChoice')),
    defaultValidation,
  ],
  [CustomFieldType.Address]: [
    () => z.looseObject(Object.fromEntries(addressParts.map((part) => [part, text().nullish()]))),
    addressSchemaValidation,
  ],
  [CustomFieldType.Drawing]: [() => z.array(z.string()), defaultValidation],
  [CustomFieldType.File]: [() => IFileResponseSchema.loose(), fileSchemaValidation],
  [CustomFieldType.Files]: [() => z.array(z.unknown()), neverRequired],
  [CustomFieldType.PhoneNumber]: [
    () => text().refine(isNothingOrPhoneNumber, st.screens.setPhoneNumber.phoneAlertContent()),
    defaultValidation,
  ],
}
