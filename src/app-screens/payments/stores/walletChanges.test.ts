import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { hurry, outcomeOf } from '@/testing/outcomeOf'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { enableAutoTopUp, topUpWallet } from './walletChanges'

const platform = startPlatform({ world: 'many-ways-to-pay' })
const { agency, rider } = signIn(platform)
const [card, wallet] = agency.paymentMethods.all
const [walletType] = agency.paymentMethodTypes.all.filter(
  ({ paymentProvider }) => paymentProvider?.type === 'wallet',
)
const given = { userId: rider.id, createdInterface: 'riderInterface' } as const

const settings = { paymentMethodId: card!.id, triggerAmount: 500, hasRiderAgreed: true }
const wanted = (amountToAdd: number) => ({
  userId: rider.id,
  amountToAdd,
  chargePaymentMethodId: card!.id,
})
const add = (amount: number) => outcomeOf(topUpWallet(wanted(amount)))
const load = (amount: number) => outcomeOf(enableAutoTopUp({ ...settings, amount }))

beforeEach(async () => {
  hurry()
  await platform.spoil({ kind: 'error', status: 503, method: 'POST', times: 1 })
})
afterEach(() => jest.useRealTimers())

test('a top-up that came late is told before another one is made', async () => {
  agency.paymentMethods.change(wallet!, { balance: 0 })
  await add(1000)
  await ApiClientBuilder.build().paymentMethods.addBalance({
    ...wanted(1000),
    ...given,
    walletPaymentMethodTypeId: walletType!.id,
  })
  expect(await add(5000)).toMatchObject({ name: 'EarlierAttemptError' })
  expect(wallet!.balance).toBe(1000)
  expect(await add(5000)).toBe(6000)
})

test('of automatic top-ups that came late the first one stands', async () => {
  await load(1000)
  await ApiClientBuilder.build().walletAutoTopUp.post({ ...settings, ...given, amount: 1000 })
  expect(await load(2000)).toMatchObject({
    message: expect.stringContaining('nothing more was sent'),
  })
  expect(wallet!.walletAutoTopUp?.amount).toBe(1000)
})

test.each([
  ['a top-up', () => add(1000), 1000],
  ['an automatic top-up', () => load(1000), expect.anything()],
])(
  '%s in another currency than the rider has read begins with the next press',
  async (_case, press, done) => {
    await platform.mend()
    agency.paymentMethods.change(wallet!, { balance: 0, walletAutoTopUp: null })
    const { organization } = agency
    organization.currency = organization.currency === 'eur' ? 'bgn' : 'eur'
    expect(await press()).toMatchObject({ message: expect.stringContaining('price has changed') })
    expect(wallet).toMatchObject({ balance: 0, walletAutoTopUp: null })
    expect(await press()).toEqual(done)
  },
)
