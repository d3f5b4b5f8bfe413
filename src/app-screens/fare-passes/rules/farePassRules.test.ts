import type { FarePassAllocation } from '@quillon/api-client/records/farePass'
import { Time } from '@quillon/time/Time'

import { describeWorth, filterByTab, formatDateTs } from './farePassRules'

const now = Time.getNowTs()
const soon = now + 3600
const past = now - 3600

const paused = 'paused' as FarePassAllocation['status']

const hold = (
  type: 'timeBased' | 'storedValue' | 'calendarBased',
  fields: Partial<FarePassAllocation>,
  amount: number | null = 3500,
) =>
  ({
    status: 'active',
    farePass: { type, amount, currency: 'cad' },
    ...fields,
  }) as FarePassAllocation

test.each<[string, FarePassAllocation, string | undefined]>([
  ['an hour left', hold('timeBased', { endTs: soon }), `Expires ${formatDateTs(soon)}`],
  [
    'past its end, though active',
    hold('timeBased', { endTs: past }),
    `Expired ${formatDateTs(past)}`,
  ],
  ['expired', hold('timeBased', { endTs: past, status: 'expired' }), 'Expired'],
  [
    'switched off early',
    hold('timeBased', { endTs: soon, status: 'deactivated' }),
    `Expires ${formatDateTs(soon)}`,
  ],
  ['without an end', hold('timeBased', { endTs: null }), undefined],
  ['half used', hold('storedValue', { amountRedeemed: 1250 }), '$22.50'],
  ['unused', hold('storedValue', {}), '$35.00'],
  ['used up', hold('storedValue', { amountRedeemed: 3500, status: 'expired' }), 'Depleted'],
  ['credit switched off', hold('storedValue', { status: 'deactivated' }), 'Deactivated'],
  ['of a status that is new', hold('timeBased', { endTs: past, status: paused }), undefined],
  ['with credit, of such a status', hold('storedValue', { status: paused }), undefined],
  ['without a credit', hold('storedValue', {}, null), undefined],
  ['of a month', hold('calendarBased', { endTs: soon }), undefined],
])('a pass %s', (_case, held, text) => {
  expect(describeWorth(held)?.text).toBe(text)
})

test('what can’t be used any more stands with the expired passes', () => {
  const passes = (['active', 'depleted', 'expired', 'deactivated'] as const).map((status) =>
    hold('storedValue', { status }),
  )
  expect(filterByTab(passes, 'active')).toEqual(passes.slice(0, 1))
  expect(filterByTab(passes, 'expired')).toEqual(passes.slice(1))
})
