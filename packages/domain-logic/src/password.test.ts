/*
 * Checks the password rules around their limits, and the order in which a user's name is chosen.
 */
import { PasswordValidator } from './password'
import { UserUtils } from './user'

// The lengths 11 and 1025 fall just outside the limits. A space counts as special but £ does not,
// and the Arabic-Indic digit is no number here.
test.each([
  ['Abcdefghij1!', true],
  ['Abcdefghi 1É', true],
  ['Abcdefghi1!', false],
  [`A1!${'b'.repeat(1022)}`, false],
  ['Abcdefghijk1', false],
  ['Abcdefghij1£', false],
  ['abcdefghij1!', false],
  ['ABCDEFGHIJ1!', false],
  ['Abcdefghij٣!', false],
])('the password %s is valid: %s', (password, valid) => {
  expect(PasswordValidator.isValid(password)).toBe(valid)
})

// A last name without a first name is passed over in favour of the email.
test('a user goes by the first thing known', () => {
  const email = 'kim@example.com'
  expect(UserUtils.getUserName({ firstName: 'Kim', lastName: 'Doe', email })).toBe('Kim Doe')
  expect(UserUtils.getUserName({ firstName: 'Kim', lastName: '', email })).toBe('Kim')
  expect(UserUtils.getUserName({ firstName: '', lastName: 'Doe', email })).toBe(email)
  expect(UserUtils.getUserName({ phoneNumber: '+15550100' })).toBe('+15550100')
})
