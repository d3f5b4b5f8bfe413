import { st } from '@/locales'

import { UserNameFormatter } from './UserNameFormatter'

jest.mock('@/locales', () => ({ st: { common: { localizedUserFullName: jest.fn() } } }))

const rider = { firstName: 'Haruki', lastName: 'Abe' }

test.each([
  ['English', ['firstName', 'lastName'], 'Haruki Abe', 'HA', 'Haruki'],
  ['Japanese', ['lastName', 'firstName'], 'Abe Haruki', 'AH', 'Abe'],
] as const)('%s names', (_language, order, fullName, initials, shortName) => {
  jest
    .mocked(st.common.localizedUserFullName)
    .mockImplementation((names) => order.map((name) => names![name]).join(' '))
  expect(UserNameFormatter.formatUserName(rider)).toBe(fullName)
  expect(UserNameFormatter.getInitials(rider)).toBe(initials)
  expect(UserNameFormatter.getUserShortName(rider)).toBe(shortName)
  expect(UserNameFormatter.formatUserName({ firstName: 'Haruki', lastName: null })).toBe('Haruki')
  // As forms leave it that ask for one name.
  expect(UserNameFormatter.getUserShortName({ firstName: ' ', lastName: 'Abe' })).toBe('Abe')
  expect(UserNameFormatter.getUserShortName({ firstName: 'Haruki', lastName: '' })).toBe('Haruki')
})
