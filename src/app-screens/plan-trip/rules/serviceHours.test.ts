import { runInAction } from 'mobx'

import type { Organization } from '@quillon/api-client/records/organization'
import type { TimeRuleDays } from '@quillon/domain-logic/timeRule'
import { moment } from '@quillon/time/moment'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

import {
  getNextAvailableTimeRange,
  requestedTsIsWithinNextAvailableServiceHours,
} from './serviceHours'

const zone = 'America/Toronto'
/** 2026-06-01 is a Monday. */
const june = (day: number, hour: number) => moment.tz([2026, 5, day, hour], zone).unix()
const rule = (days: TimeRuleDays, from: number, until: number) => ({
  days,
  startTs: from * 3600,
  endTs: until * 3600,
})

beforeAll(() =>
  runInAction(() => {
    AuthenticatorHelper.organization = { timezone: zone } as Organization
  }),
)

test.each<[string, TimeRuleDays, [number, number], number, number]>([
  ['under way', 'monday', [8, 18], june(1, 12), june(1, 8)],
  ['over for today', 'monday', [8, 18], june(1, 19), june(8, 8)],
  ['over since yesterday', 'monday', [8, 18], june(2, 12), june(8, 8)],
  ['under way since yesterday', 'monday', [20, 26], june(2, 1), june(1, 20)],
  ['closed at weekends', 'weekdays', [8, 18], june(6, 12), june(8, 8)],
  ['open on Sunday night', 'everyday', [20, 26], june(8, 1), june(7, 20)],
])('%s', (_case, days, [from, until], ts, startTs) => {
  expect(getNextAvailableTimeRange([rule(days, from, until)], ts)?.[0]).toBe(startTs)
})

test('opening and closing time themselves are outside', () => {
  const service = { serviceTimeRules: [rule('monday', 8, 18)] }
  const isOpen = (ts: number) => requestedTsIsWithinNextAvailableServiceHours(ts, service)
  expect([june(1, 8), june(1, 8) + 1, june(1, 18)].map(isOpen)).toEqual([false, true, false])
  expect(requestedTsIsWithinNextAvailableServiceHours(0, { serviceTimeRules: [] })).toBe(false)
})
