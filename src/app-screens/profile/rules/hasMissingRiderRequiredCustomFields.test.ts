import { hasMissingRiderRequiredCustomFields } from './hasMissingRiderRequiredCustomFields'

const field = {
  key: 'card',
  isRequired: true,
  status: 'active',
  riderInterfaceVisibility: 'edit',
} as const

test.each([
  ['a required field is empty', {}, [field], true],
  ['it is filled, if only with a no', { card: false }, [field], false],
  ['it is not required', {}, [{ ...field, isRequired: false }], false],
  ['the rider can only see it', {}, [{ ...field, riderInterfaceVisibility: 'view' }], false],
  ['nothing is known of the rider’s fields', null, [field], false],
] as const)('when %s', (_case, metadata, fields, isMissing) => {
  expect(hasMissingRiderRequiredCustomFields({ metadata }, fields)).toBe(isMissing)
})
