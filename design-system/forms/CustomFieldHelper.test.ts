import type { CustomField } from '@quillon/api-client/vocabulary/customFieldSchemas'

import { CustomFieldHelper } from './CustomFieldHelper'

const choices = [
  { label: 'A', value: 'a' },
  { label: 'B', value: 'b' },
]
const required = 'This field is required'
const someone = {
  version: 1,
  country: 'US',
  firstName: 'Ada',
  lastName: 'Okafor',
  address1: '1 Quay',
}
const file = { id: '1', name: 'card.pdf', format: 'pdf', size: 9 }

/** The message of the first thing that is wrong. */
async function complaint(type: string, isRequired: boolean, value: unknown) {
  const rule = CustomFieldHelper.buildSchemaForField(type, choices, isRequired, 'Label')
  const { error } = await rule!.safeParseAsync(value, { error: () => 'Invalid' })
  return error?.issues[0]?.message
}

test.each([
  ['text', true, '', required],
  ['text', true, undefined, required],
  ['text', false, null, undefined],
  ['text', true, 2019, undefined],
  ['number', true, '12', undefined],
  ['number', true, 0, undefined],
  ['number', false, NaN, 'Please enter a valid number'],
  ['number', false, 'twelve', 'Please enter a valid number'],
  ['date', true, '2024-13-45', undefined],
  ['date', true, '2024-1-5', 'Please enter a valid date'],
  ['date', true, '2024-01-05\n', 'Please enter a valid date'],
  ['datetime', false, '2024-01-05', 'Invalid'],
  ['toggle', true, false, required],
  ['toggle', false, false, undefined],
  ['passFail', true, false, undefined],
  ['singleChoice', true, 'a', undefined],
  ['singleChoice', true, 'c', 'Invalid'],
  ['multipleChoice', true, ['b', 'a'], undefined],
  ['multipleChoice', true, [], required],
  ['multipleChoice', true, ['a', 'c'], 'Invalid'],
  ['address', true, { version: 1, country: 'US' }, required],
  ['address', true, undefined, required],
  ['address', true, someone, undefined],
  ['address', false, { version: 1, country: 'US' }, undefined],
  ['file', true, undefined, required],
  ['file', true, { ...file, id: '' }, required],
  ['file', true, file, undefined],
  ['files', true, undefined, undefined],
  ['phoneNumber', false, '', undefined],
  ['phoneNumber', true, '+15145550199', undefined],
  ['phoneNumber', true, '5145550199', 'Please check your phone number and try again'],
])('%s (required: %s) %j: %s', async (type, isRequired, value, message) => {
  expect(await complaint(type, isRequired, value)).toBe(message)
})

const field = (type: string, given: Partial<CustomField> = {}) =>
  ({ key: type, type, label: type, choices: null, isRequired: true, ...given }) as CustomField

test('fields that can not be built are left out', () => {
  const fields = CustomFieldHelper.buildFields([
    field('text'),
    field('singleChoice'),
    field('multipleChoice', { choices: undefined }),
    field('location'),
    field('hologram'),
    field('constructor'),
  ])
  expect(fields.map(({ key }) => key)).toEqual(['text'])
})

test.each([
  ['multipleChoice', ['a', 'x', 3], ['a']],
  ['multipleChoice', ['x'], undefined],
  ['multipleChoice', 'a', undefined],
  ['singleChoice', 'b', 'b'],
  ['singleChoice', 'gone', undefined],
  ['text', null, null],
  ['text', undefined, undefined],
  ['toggle', undefined, false],
  ['address', undefined, { version: 1, country: 'US' }],
  ['location', 'here', 'here'],
])('a %s field with %j starts with %j', (type, stored, start) => {
  const values = CustomFieldHelper.buildInitialValues({ [type]: stored, other: 1 }, [
    field(type, { choices }),
    null as never,
  ])
  expect(values).toEqual({ [type]: start })
})
