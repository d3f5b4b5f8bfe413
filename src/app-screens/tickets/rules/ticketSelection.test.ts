import { runInAction } from 'mobx'

import type { Organization } from '@quillon/api-client/records/organization'
import type { TicketConfiguration } from '@quillon/api-client/records/ticket'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

import { TicketPurchaseOptionsUtils } from './TicketPurchaseOptionsUtils'
import { TicketSelectHelper } from './TicketSelectHelper'

const option = (key: string) => ({ key, name: key.toUpperCase() })
const config: TicketConfiguration = {
  ticketOptions: [option('town'), option('region')],
  expiryOptions: [
    { ...option('ride'), type: 'duration' },
    { ...option('day'), type: 'calendar' },
  ],
  riderOptions: [option('adult'), option('child'), option('dog')],
  costMatrix: {
    town: { ride: { adult: 250, child: 125, dog: 2.5 }, day: { adult: 600, child: 0 } },
    region: { ride: { adult: 400, cat: 10 } },
  },
}

beforeAll(() =>
  runInAction(() => {
    AuthenticatorHelper.organization = { currency: 'usd' } as Organization
  }),
)

test.each([
  [{}, ['adult', 'child']],
  [{ ticketOptionKey: 'town', expiryOptionKey: 'day' }, ['adult']],
  [{ ticketOptionKey: 'region', expiryOptionKey: 'day' }, []],
  [{ ticketOptionKey: '', expiryOptionKey: 'ride' }, ['adult', 'child']],
])('with %j chosen, tickets are on sale for %j', (chosen, riders) => {
  const keys = TicketPurchaseOptionsUtils.getRiderOptions(config, chosen).map(({ key }) => key)
  expect(keys).toEqual(riders)
})

test('an organisation that has set up nothing sells nothing', () => {
  expect(TicketPurchaseOptionsUtils.getRiderOptions({})).toEqual([])
  expect(TicketPurchaseOptionsUtils.getTicketOptions({ costMatrix: config.costMatrix })).toEqual([])
})

const select = (counts: Record<string, number>, ticketOptionKey = 'town') => ({
  ticketOptionKey,
  expiryOptionKey: 'ride',
  riderOptionMap: new Map(Object.entries(counts)),
})

test.each([
  [
    { adult: 2, child: 1 },
    { count: 3, cost: '$6.25' },
  ],
  [
    { adult: 1, child: 0 },
    { count: 1, cost: '$2.50' },
  ],
  [{ adult: 0 }, { count: 0, cost: '' }],
])('tickets for %j', (counts, totals) => {
  expect(TicketSelectHelper.getTotals(config, select(counts))).toEqual(totals)
})

test('another type keeps the counts of those who can have it', () => {
  const kept = TicketSelectHelper.cleanRiderOptions(
    config,
    select({ child: 1, adult: 2 }, 'region'),
  )
  expect([...kept]).toEqual([['adult', 2]])
})
