import { z } from 'zod'

import { IModelJsonValuesSchema } from '@quillon/http-client-utils/listing'

import {
  CustomFieldDisplayType,
  CustomFieldStatus,
  CustomFieldTextType,
  CustomFieldType,
  CustomFieldVisibility,
} from './customField'

export const addressFieldConfigSchema = z.object({
  hideNameFields: z.boolean().optional(),
  /** The country that an empty address starts with; null for the usual one. */
  defaultCountryCode: z.string().nullish(),
  /** An address must be complete, or empty where it isn't required. */
  strictValidation: z.boolean().optional(),
})
export type AddressFieldConfig = z.infer<typeof addressFieldConfigSchema>

export const singleChoiceFieldConfigSchema = z.object({
  displayType: z.enum(CustomFieldDisplayType).optional(),
})
export type SingleChoiceFieldConfig = z.infer<typeof singleChoiceFieldConfigSchema>

/** Keeps the keys that it doesn't know: the first shape would drop those of the second. */
export const additionalConfigurationSchema = z
  .union([addressFieldConfigSchema.loose(), singleChoiceFieldConfigSchema.loose()])
  .nullish()

const choiceSchema = z.object({ label: z.string(), value: z.string() })

const calculationConfigSchema = z.object({
  enabled: z.boolean(),
  /** A JSON Logic expression. */
  formula: z.any().optional(),
  description: z.string().optional(),
})

const definitionSchema = z.object({
  fieldGroupId: z.string(),
  type: z.enum(CustomFieldType),
  key: z.string(),
  label: z.string(),
  isRequired: z.boolean(),
  hint: z.string().nullable(),
  choices: z.array(choiceSchema).nullable(),
  textType: z.enum(CustomFieldTextType).nullable(),
  calculationConfig: calculationConfigSchema.nullable(),
  /** Compared as text. */
  order: z.string(),
  isAvailableToRiderInterface: z.boolean(),
  isAvailableToDriverInterface: z.boolean(),
  riderInterfaceVisibility: z.enum(CustomFieldVisibility),
  driverInterfaceVisibility: z.enum(CustomFieldVisibility),
  isSearchable: z.boolean(),
  isSensitive: z.boolean(),
  allowMediaUploads: z.boolean().nullish(),
  additionalConfiguration: additionalConfigurationSchema,
})

export const postCustomFieldSchema = definitionSchema
  .partial()
  .required({ fieldGroupId: true, type: true, key: true, label: true })

export const customFieldResponseSchema = IModelJsonValuesSchema.extend({
  status: z.enum(CustomFieldStatus),
  ...definitionSchema.shape,
})
export type CustomField = z.infer<typeof customFieldResponseSchema>
