/*
 * Checks which values a custom field must have when it is posted and when it is stored, and how
 * its additional configuration is parsed, read and recognised.
 */
import {
  getAddressFieldConfig,
  isAddressFieldConfig,
  isSingleChoiceFieldConfig,
} from './customFieldConfig'
import {
  additionalConfigurationSchema,
  customFieldResponseSchema,
  postCustomFieldSchema,
} from './customFieldSchemas'

const posted = { fieldGroupId: 'group', type: 'text', key: 'badge', label: 'Badge' }
/**
 * Leaves out allowMediaUploads and additionalConfiguration, the two values that a stored field may
 * lack.
 */
const stored = {
  ...posted,
  id: 'field',
  createdAt: 1,
  updatedAt: 1,
  status: 'active',
  isRequired: false,
  hint: null,
  choices: null,
  textType: null,
  calculationConfig: null,
  order: 'b',
  isAvailableToRiderInterface: true,
  isAvailableToDriverInterface: true,
  riderInterfaceVisibility: 'edit',
  driverInterfaceVisibility: 'view',
  isSearchable: false,
  isSensitive: false,
}

test('a new field needs four values, a stored one has nearly all', () => {
  expect(postCustomFieldSchema.safeParse(posted).success).toBe(true)
  expect(postCustomFieldSchema.safeParse({ ...posted, type: 'colour' }).success).toBe(false)
  expect(customFieldResponseSchema.safeParse(stored).success).toBe(true)
  // A hint may be null but not undefined, and isSensitive must be a boolean, so taking away either
  // one makes the stored field invalid.
  for (const key of ['hint', 'isSensitive']) {
    expect(customFieldResponseSchema.safeParse({ ...stored, [key]: undefined }).success).toBe(false)
  }
})

test('a configuration keeps the keys of either kind of field', () => {
  // The string 'yes' fails the address shape, where hideNameFields is a boolean, but passes the
  // single-choice shape, which doesn't know that key and keeps it.
  for (const kept of [{ displayType: 'radio' }, { hideNameFields: 'yes' }, null, undefined]) {
    expect(additionalConfigurationSchema.parse(kept)).toEqual(kept)
  }
  // Fails both shapes at once: 'yes' is no boolean and 'tiles' is no display type.
  const neither = { hideNameFields: 'yes', displayType: 'tiles' }
  expect(additionalConfigurationSchema.safeParse(neither).success).toBe(false)
})

test('the configuration of an address is read leniently and recognised strictly', () => {
  const configuration = { hideNameFields: true, colour: 'red' }
  expect(getAddressFieldConfig('address', configuration)).toEqual({ hideNameFields: true })
  expect(getAddressFieldConfig('singleChoice', configuration)).toBeNull()
  // A number is no country code, so the whole configuration is given up, not just that key.
  expect(getAddressFieldConfig('address', { defaultCountryCode: 1 })).toBeNull()
  expect(getAddressFieldConfig('address', undefined)).toBeNull()
  expect(isAddressFieldConfig(configuration)).toBe(false)
  expect(isAddressFieldConfig({})).toBe(true)
  expect(isSingleChoiceFieldConfig({ displayType: 'radio', hideNameFields: true })).toBe(false)
})
