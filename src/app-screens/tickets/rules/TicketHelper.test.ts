import { runInAction } from 'mobx'

import type { Organization } from '@quillon/api-client/records/organization'
import type { TicketExpiryOption, TicketInstanceRecord } from '@quillon/api-client/records/ticket'
import { moment } from '@quillon/time/moment'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

import { TicketHelper } from './TicketHelper'

const zone = 'America/Vancouver'
const at = (text: string) => moment.tz(text, zone).unix()
const now = at('2026-03-11 10:00')

beforeAll(() => {
  jest.useFakeTimers({ now: now * 1000 })
  runInAction(() => {
    AuthenticatorHelper.organization = { timezone: zone } as Organization
  })
})
afterAll(() => jest.useRealTimers())

const ticket = (
  activatedTs: number | null,
  expiryTs: number | null,
  fields: Partial<TicketInstanceRecord> = {},
) => ({ activatedTs, expiryTs, cancelledTs: null, createdAt: 0, ...fields }) as TicketInstanceRecord

test.each([
  ['cancelled, whatever its end', ticket(1, 2, { cancelledTs: 3 }), 'cancelled'],
  ['never activated', ticket(null, null), 'inactive'],
  ['in its last second', ticket(1, now), 'active'],
  ['a second later', ticket(1, now - 1), 'expired'],
  ['without an end', ticket(1, null), 'active'],
  ['with an end, but not activated', ticket(null, now - 1), 'active'],
])('a ticket %s', (_case, record, status) => {
  expect(TicketHelper.getTicketStatus(record)).toBe(status)
})

test('the ticket that ends first stands on top, then the newest that wait', () => {
  const sorted = [
    ticket(1, now + 1),
    ticket(1, now + 9),
    ticket(1, null),
    ticket(null, null, { createdAt: 9 }),
    ticket(null, null, { createdAt: 1 }),
  ]
  const mixed = [4, 2, 0, 3, 1].map((index) => sorted[index]!)
  expect(TicketHelper.sortTickets(mixed)).toEqual(sorted)
})

test.each([
  ['day', '2026-03-11 10:00', '2026-03-11 23:59:59'],
  ['week', '2026-03-15 23:00', '2026-03-15 23:59:59'],
  ['week', '2026-03-16 00:00', '2026-03-22 23:59:59'],
  ['month', '2028-02-10 10:00', '2028-02-29 23:59:59'],
] as const)('a ticket for the %s of %s ends at %s', (period, start, end) => {
  const option: TicketExpiryOption = { name: '', type: 'calendar', period }
  expect(TicketHelper.getTicketCalendarExpiration(option, at(start))).toBe(at(end))
})

test.each<[Partial<TicketExpiryOption>, number | undefined]>([
  [{ type: 'duration', durationSeconds: 7200 }, now + 7200],
  [{ type: 'calendar', period: 'day' }, at('2026-03-11 23:59:59')],
  [{ type: 'duration' }, undefined],
  [{ type: 'calendar', period: 'season' as never }, undefined],
])('activated now, a ticket of %j is announced to end at %s', (expiryOption, ts) => {
  const record = { expiryOption: { name: '', ...expiryOption } as TicketExpiryOption }
  const text = ts && moment.unix(ts).format('ddd, MMM D, h:mm A')
  expect(TicketHelper.getTicketExpiration(record)).toBe(text)
})
