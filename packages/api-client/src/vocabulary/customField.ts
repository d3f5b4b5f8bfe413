import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const CustomFieldType = defineEnum([
  'text',
  'number',
  'toggle',
  'singleChoice',
  'multipleChoice',
  'date',
  'datetime',
  'address',
  'location',
  'file',
  'files',
  'drawing',
  'phoneNumber',
  'npsScore',
  'passFail',
])
export type CustomFieldType = EnumValue<typeof CustomFieldType>

export const CustomFieldStatus = defineEnum(['active', 'archived'])
export type CustomFieldStatus = EnumValue<typeof CustomFieldStatus>

/** What an interface does with a field: leave it out, show it, or let the user fill it. */
export const CustomFieldVisibility = defineEnum(['hidden', 'view', 'edit'])
export type CustomFieldVisibility = EnumValue<typeof CustomFieldVisibility>

export const CustomFieldTextType = defineEnum(['singleLine', 'multiLine'])
export type CustomFieldTextType = EnumValue<typeof CustomFieldTextType>

/** How a single choice is offered; as a dropdown unless set. */
export const CustomFieldDisplayType = defineEnum(['dropdown', 'radio'])
export type CustomFieldDisplayType = EnumValue<typeof CustomFieldDisplayType>

export const CustomFieldQueryComparison = defineEnum(['eq', 'gt', 'lt', 'gte', 'lte'], {
  Equal: 'eq',
  GreaterThan: 'gt',
  LessThan: 'lt',
  GreaterThanOrEqual: 'gte',
  LessThanOrEqual: 'lte',
})
export type CustomFieldQueryComparison = EnumValue<typeof CustomFieldQueryComparison>

/** The objects of the platform that an organisation can extend with fields of its own. */
export const NativeObjectType = defineEnum([
  'rider',
  'driver',
  'groupMembership',
  'vehicle',
  'service',
  'request',
  'duty',
  'case',
  'fleet',
  'vendor',
  'part',
  'workOrder',
  'issue',
  'meterEntry',
])
export type NativeObjectType = EnumValue<typeof NativeObjectType>

export const FormItemType = defineEnum(['customField', 'formContent'])
export type FormItemType = EnumValue<typeof FormItemType>

export const FormItemStatus = defineEnum(['active', 'archived'])
export type FormItemStatus = EnumValue<typeof FormItemStatus>

/** Begins the value of a field's free "other" choice. */
export const OTHER_CHOICE_VALUE_PREFIX = '__OTHER__'
