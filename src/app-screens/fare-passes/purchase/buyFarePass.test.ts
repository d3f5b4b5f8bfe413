import { PaymentMethodStore } from '@/app-screens/payments/stores/PaymentMethodStore'
import { hurry, outcomeOf } from '@/testing/outcomeOf'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { buyFarePass } from './buyFarePass'

const platform = startPlatform({ world: 'many-ways-to-pay' })
const { agency } = signIn(platform)
const [credit, week] = agency.farePasses.all
const [card, wallet] = agency.paymentMethods.all
agency.paymentMethods.change(wallet!, { balance: 10_000 })
const path = '/v1/farePassAllocations'

beforeAll(() => PaymentMethodStore.fetchPaymentMethods())
afterEach(() => {
  jest.useRealTimers()
  return platform.mend()
})

test.each([
  ['a card, by a charge', card!, credit!],
  ['a balance, by the platform', wallet!, week!],
])(
  'one pass is bought and paid with %s, though the answer gets lost',
  async (_c, method, farePass) => {
    const paid = agency.charges.all.length
    const held = agency.farePassAllocations.all.length
    await platform.spoil({ kind: 'lost', method: 'POST', path, times: 1 })
    const bought = await buyFarePass({ method, farePass })
    expect(bought.farePassId).toBe(farePass.id)
    expect(agency.farePassAllocations.all).toHaveLength(held + 1)
    expect(agency.charges.all).toHaveLength(paid + 1)
    expect(agency.charges.all.at(-1)).toMatchObject({ farePassAllocationId: bought.id })
  },
)

test('a pass in doubt is found before another one is paid for', async () => {
  await platform.spoil({ kind: 'lost', path })
  hurry()
  const attempt = outcomeOf(buyFarePass({ method: card!, farePass: credit! }))
  expect(await attempt).toMatchObject({ name: 'OutcomeUnknownError' })
  await platform.mend()
  const paid = agency.charges.all.length
  const bought = await buyFarePass({ method: wallet!, farePass: week! })
  expect(bought.farePassId).toBe(credit!.id)
  expect(agency.charges.all).toHaveLength(paid)
})
