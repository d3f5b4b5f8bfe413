import { runInAction } from 'mobx'

import type { Organization } from '@quillon/api-client/records/organization'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

import { validateDateRange } from './validateDateRange'

/** 22:30 of the 31st in Toronto, where it is still that day. */
const now = new Date('2025-04-01T02:30:00Z')

beforeEach(() => {
  jest.useFakeTimers({ now })
  const organization = { timezone: 'America/Toronto' } as Organization
  runInAction(() => (AuthenticatorHelper.organization = organization))
})
afterEach(() => jest.useRealTimers())

test.each([
  ['', '', 'Start date is required', undefined],
  ['2024-01-31', '', undefined, undefined],
  ['2024-01-30', '', 'Start date must be within 14 months of the end date', undefined],
  ['2024-06-30', '2025-08-31', undefined, 'End date cannot be in the future'],
  ['2025-03-31', '2025-03-31', undefined, undefined],
  ['2025-03-31', '2025-03-30', undefined, 'End date must be on or after start date'],
  ['31.03.2025', 'tomorrow', 'Please enter a valid date', 'Please enter a valid date'],
])('from "%s" to "%s"', (start, end, startDateError, endDateError) => {
  expect(validateDateRange(start, end)).toMatchObject({ startDateError, endDateError })
})

test("days are the organisation's, whatever the phone's clock says", () => {
  const { parsedStartDate, effectiveEndDate } = validateDateRange('2025-03-01', '')
  expect(parsedStartDate?.toISOString()).toBe('2025-03-01T05:00:00.000Z')
  expect(effectiveEndDate.toISOString()).toBe('2025-03-31T04:00:00.000Z')
})
