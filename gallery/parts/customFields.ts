import type { CustomFieldHelper } from '@/design-system/forms/CustomFieldHelper'

type CustomField = Parameters<typeof CustomFieldHelper.buildField>[0]

const field = (
  type: CustomField['type'],
  label: string,
  given: Partial<CustomField> = {},
): CustomField => ({
  id: label,
  createdAt: 0,
  updatedAt: 0,
  status: 'active',
  fieldGroupId: '',
  // Administrators type what they like.
  key: `${label}.[${type}]`,
  type,
  label,
  isRequired: false,
  hint: null,
  choices: null,
  textType: null,
  calculationConfig: null,
  order: '',
  isAvailableToRiderInterface: true,
  isAvailableToDriverInterface: false,
  riderInterfaceVisibility: 'edit',
  driverInterfaceVisibility: 'hidden',
  isSearchable: false,
  isSensitive: false,
  additionalConfiguration: null,
  ...given,
})

const choices = [
  'Bus',
  'On foot',
  'With the minibus of the Riverton Community Health Centre, on weekdays',
  'Donaudampfschifffahrtsgesellschaftskapitänspatent',
].map((label) => ({ label, value: label }))

/** One field of each type. */
export const customFields = [
  field('text', 'Card number', { isRequired: true, hint: 'On the back of your card' }),
  field('text', 'What should the driver know?', { textType: 'multiLine' }),
  field('number', 'Steps you can climb'),
  field('singleChoice', 'How do you get to the stop?', { choices, isRequired: true }),
  field('multipleChoice', 'What else do you use?', { choices }),
  field('date', 'Birthday', { isRequired: true }),
  field('datetime', 'Next appointment'),
  field('toggle', 'I have read the conditions', { isRequired: true }),
  field('address', 'Home address'),
  // The label was left empty, so the rider sees the key.
  field('number', '', { key: 'companions' }),
  field('phoneNumber', 'Emergency contact'),
  field('file', 'Proof of age'),
  field('text', 'Member since', { riderInterfaceVisibility: 'view', isRequired: true }),
  field('drawing', 'Signature', { isRequired: true }),
]

export const stored = { 'Member since.[text]': 2019 }
