/*
 * Reads and recognises the configuration of address and single-choice fields, which arrives as
 * unknown data. The getters check the field's type first and then parse; the guards look at the
 * configuration alone.
 */
import { CustomFieldType } from './customField'
import {
  addressFieldConfigSchema,
  singleChoiceFieldConfigSchema,
  type AddressFieldConfig,
  type SingleChoiceFieldConfig,
} from './customFieldSchemas'

/* A field's configuration depends on its type. Readers drop unknown keys, tests refuse them. */

export function getAddressFieldConfig(
  type: CustomFieldType,
  configuration: unknown,
): AddressFieldConfig | null {
  if (type !== CustomFieldType.Address) return null
  // A failed parse has no data, so a malformed or absent configuration gives null instead of
  // throwing.
  return addressFieldConfigSchema.safeParse(configuration).data ?? null
}

export function getSingleChoiceFieldConfig(
  type: CustomFieldType,
  configuration: unknown,
): SingleChoiceFieldConfig | null {
  if (type !== CustomFieldType.SingleChoice) return null
  return singleChoiceFieldConfigSchema.safeParse(configuration).data ?? null
}

export function isAddressFieldConfig(configuration: unknown): configuration is AddressFieldConfig {
  // Strict refuses unknown keys, yet an empty object passes because each key is optional.
  return addressFieldConfigSchema.strict().safeParse(configuration).success
}

export function isSingleChoiceFieldConfig(
  configuration: unknown,
): configuration is SingleChoiceFieldConfig {
  return singleChoiceFieldConfigSchema.strict().safeParse(configuration).success
}
