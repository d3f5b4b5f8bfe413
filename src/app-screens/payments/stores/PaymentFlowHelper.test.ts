import { runInAction } from 'mobx'

import { PermissionType } from '@quillon/permissions/PermissionType'

import { withRemark } from '@/app-core/errors/remarks'
import { routeTo } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { hurry, outcomeOf } from '@/testing/outcomeOf'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { ChargeNoteStore } from './ChargeNoteStore'
import { PaymentFlowHelper } from './PaymentFlowHelper'
import { PaymentMethodStore } from './PaymentMethodStore'
import { PaymentMethodTypeStore } from './PaymentMethodTypeStore'
import { SessionCharges } from './SessionCharges'
import { StripeConfirmIntentRegistry } from './StripeConfirmIntentRegistry'

jest.mock('@/app-core/routing/navigation')

const platform = startPlatform({ world: 'many-ways-to-pay' })
const { agency } = signIn(platform)
const [card] = agency.paymentMethods.all
const cash = null
const currency = 'cad'

/** The bank's page opens and ends so; undefined for a rider who never finishes. */
const consent = jest.fn<boolean, []>()
jest.mocked(routeTo).mockImplementation((_name, ...[options]) => {
  const { callbackId } = (options as { params: { callbackId: string } }).params
  const isGiven = consent()
  if (isGiven) agency.charges.change(agency.charges.all.at(-1)!, { status: 'succeeded' })
  StripeConfirmIntentRegistry.retrieve(callbackId)!.complete(isGiven)
})

const buy = jest.fn(async (payment: object) => payment)

beforeEach(async () => {
  hurry()
  jest.clearAllMocks()
  await platform.mend()
  for (const charge of agency.charges.all) agency.charges.remove(charge)
  for (const ride of agency.requests.all) agency.requests.remove(ride)
  runInAction(() => (AuthenticatorHelper.permissions = [PermissionType.GET_OWN_CHARGE]))
  card!.last4Digits = '4242'
  consent.mockReturnValue(true)
  await Promise.all([
    PaymentMethodStore.fetchPaymentMethods(),
    PaymentMethodTypeStore.fetchPaymentMethodTypes(),
  ])
})
afterEach(() => jest.useRealTimers())

test.each([
  ['a card is charged by the app', card!, 1250, [1250]],
  ['what costs nothing is not', card!, 0, []],
  ['cash is paid on board', cash, 1250, []],
])('%s', async (_case, method, amount, charged) => {
  const result = await PaymentFlowHelper.purchase(method, { amount, currency }, buy)
  const charges = agency.charges.all
  expect(charges.map((charge) => charge.amount)).toEqual(charged)
  expect(result).toEqual({
    success: true,
    value: charges.length ? { chargeId: charges[0]!.id } : { paymentMethodId: method?.id ?? null },
  })
})

test('the legs of a journey that cost something are charged in their order', async () => {
  const legs = [500, 0, 300].map((amount, index) => ({
    amount,
    currency,
    estimateId: `leg ${index}`,
  })) as { amount: number; currency: 'cad'; estimateId: string }[]
  await PaymentFlowHelper.purchaseJourney(card!, legs, buy)
  const [first, second] = agency.charges.all
  expect([first!.amount, second!.amount]).toEqual([500, 300])
  expect(buy).toHaveBeenCalledWith({
    charges: [
      { chargeId: first!.id, estimateId: 'leg 0' },
      { chargeId: second!.id, estimateId: 'leg 2' },
    ],
  })
  await PaymentFlowHelper.purchaseJourney(card!, legs.slice(1, 2), buy)
  expect(buy).toHaveBeenLastCalledWith({ paymentMethodId: card!.id })
})

const price = { amount: 1250, currency } as const
const purchase = () => outcomeOf(PaymentFlowHelper.purchase(card!, price, buy))

const refusal = (name: string) =>
  Object.assign(new Error('Refused'), {
    isHttpClientError: true,
    response: { status: 400, data: { name } },
  })

test.each([
  ['for its riders', 'ValidationError', 3, 1],
  ['while no vehicle is free', 'NoDriversAvailableError', 3, 1],
  ['for its method', 'PaymentMethodError', 3, 1],
  ['for its price', 'InsufficientChargeError', 1, 2],
])('a purchase that was refused %s takes so many charges', async (_case, name, times, count) => {
  for (let time = 0; time < times; time++) {
    buy.mockRejectedValueOnce(refusal(name))
    expect(await purchase()).not.toMatchObject({ success: true })
  }
  expect(await purchase()).toMatchObject({ success: true })
  expect(agency.charges.all).toHaveLength(count)
})

test('who takes another card because the first was refused pays with that one', async () => {
  const other = { ...card!, id: agency.paymentMethods.where({ brand: 'mastercard' })[0]!.id }
  buy.mockRejectedValueOnce(refusal('PaymentMethodError'))
  await purchase()
  await PaymentFlowHelper.purchase(other, price, buy)
  expect(agency.charges.all.map(({ paymentMethodId }) => paymentMethodId)).toEqual([
    card!.id,
    other.id,
  ])
})

test('an offer that was refused for its price is never charged for again', async () => {
  const press = () => PaymentFlowHelper.purchase(card!, { ...price, offer: 'a ride' }, buy)
  buy.mockRejectedValueOnce(refusal('InsufficientChargeError'))
  for (let time = 0; time < 3; time++) {
    expect(await press()).toMatchObject({ reason: { type: 'PriceChange' } })
  }
  expect(agency.charges.all).toHaveLength(1)
})

test.each([
  ['ValidationError', 'This pays for your next attempt'],
  ['InsufficientChargeError', `please contact: ${agency.organization.name}`],
  ['PaymentMethodError', `please contact: ${agency.organization.name}`],
])('after a %s the rider reads what became of the money', async (name, text) => {
  buy.mockRejectedValueOnce(refusal(name))
  const outcome = await purchase()
  const message =
    outcome instanceof Error
      ? withRemark(outcome, outcome.message)
      : !outcome.success && outcome.reason.message
  expect(message).toContain('You have been charged $12.50')
  expect(message).toContain(text)
  expect(message).not.toContain('not been charged')
})

describe('a charge whose answer is lost', () => {
  const press = (method = card!) =>
    outcomeOf(PaymentFlowHelper.purchase(method, { amount: 990, currency }, buy))

  test('is found, and pays', async () => {
    await platform.spoil({ kind: 'lost', path: '/v1/charges', times: 1 })
    await press()
    expect(agency.charges.all).toHaveLength(1)
    expect(buy).toHaveBeenCalledWith({ chargeId: agency.charges.all[0]!.id })
  })

  test('is looked for before another card is charged', async () => {
    await platform.spoil({ kind: 'lost', path: '/v1/charges' })
    expect(await press()).toMatchObject({ name: 'OutcomeUnknownError', isPayment: true })
    await platform.mend()
    expect(await press({ ...card!, id: 'another card' })).toMatchObject({ success: true })
    expect(agency.charges.all).toHaveLength(1)
  })
})

test.each([
  ['had bought nothing when the app was closed pays for the next purchase', -60, 1],
  ['is buying something in another window is left alone', 60, 2],
])('a charge that %s', async (_case, secondsAfterStart, count) => {
  const prices = [{ ...price, paymentMethodId: card!.id }]
  ChargeNoteStore.clear()
  jest.setSystemTime(Date.now() + secondsAfterStart * 1000)
  await new SessionCharges().payAll(prices)
  const next = new SessionCharges()
  // What is paid on board has no charge, and doesn't touch those of others.
  next.endWithSuccess([])
  await outcomeOf(next.payAll(prices))
  expect(agency.charges.all).toHaveLength(count)
})

test('a purchase that fails leaves its charge for the next, whatever was bought meanwhile', async () => {
  buy.mockImplementationOnce(async () => {
    expect(await PaymentFlowHelper.purchase(card!, price, buy)).toMatchObject({ success: true })
    throw refusal('NoDriversAvailableError')
  })
  await purchase()
  await purchase()
  expect(agency.charges.all).toHaveLength(2)
})

test('a journey whose charge is refused says why, as any other purchase does', async () => {
  card!.last4Digits = '0002'
  const legs = [{ ...price, estimateId: 'leg' }]
  await expect(PaymentFlowHelper.purchaseJourney(card!, legs, buy)).rejects.toThrow('declined')
})

describe('a card whose bank asks for consent', () => {
  beforeEach(async () => {
    card!.last4Digits = '3155'
  })

  test('pays with it', async () => {
    expect(await purchase()).toMatchObject({ success: true })
    expect(consent).toHaveBeenCalledTimes(1)
  })

  test('buys nothing without it, and pays once when it comes late', async () => {
    consent.mockReturnValue(false)
    expect(await purchase()).toMatchObject({ reason: { type: 'HandleActionError' } })
    expect(buy).not.toHaveBeenCalled()

    const [charge] = agency.charges.all
    agency.charges.change(charge!, { status: 'succeeded' })
    expect(await purchase()).toMatchObject({ value: { chargeId: charge!.id } })
    expect(agency.charges.all).toHaveLength(1)
  })

  test('has paid for a journey’s first ride when it is refused for the second, and the rider reads that', async () => {
    consent.mockReturnValueOnce(true).mockReturnValueOnce(false)
    const legs = [500, 300].map((amount) => ({ ...price, amount, estimateId: `for ${amount}` }))
    expect(await PaymentFlowHelper.purchaseJourney(card!, legs, buy)).toMatchObject({
      reason: { message: expect.stringContaining('You have been charged $5.00. This pays') },
    })
  })

  test('is charged anew when it never comes, and nothing is asked that would end the session', async () => {
    consent.mockReturnValueOnce(false)
    await purchase()
    runInAction(() => (AuthenticatorHelper.permissions = []))
    platform.requests.length = 0
    expect(await purchase()).toMatchObject({ success: true })
    expect(platform.requests).toEqual(['POST localhost:4000/v1/charges'])
  })

  test('buys nothing for whoever signs in meanwhile', async () => {
    consent.mockImplementation(() => {
      AuthenticatorHelper.setUserOrgToken('of another rider')
      return true
    })
    expect(await purchase()).toMatchObject({ name: 'SessionEndedError' })
    expect(buy).not.toHaveBeenCalled()
    signIn(platform)
  })
})
