import { runInAction } from 'mobx'

import type { PaymentReference } from '@quillon/api-client/client/charges'
import type { EstimateOutput } from '@quillon/api-client/records/estimate'
import type { Request as Ride } from '@quillon/api-client/records/request'
import { PermissionType } from '@quillon/permissions/PermissionType'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { doOnce, lookForEarlier } from '@/app-core/clients/doOnce'
import { busySeconds } from '@/app-core/clients/timeouts'
import { routeTo } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { hurry, outcomeOf } from '@/testing/outcomeOf'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { PaymentFlowHelper } from './PaymentFlowHelper'
import { PaymentMethodStore } from './PaymentMethodStore'
import { PaymentMethodTypeStore } from './PaymentMethodTypeStore'
import { SessionCharges } from './SessionCharges'
import { StripeConfirmIntentRegistry } from './StripeConfirmIntentRegistry'

jest.mock('@/app-core/routing/navigation')

const platform = startPlatform({ world: 'many-ways-to-pay' })
const { agency, rider } = signIn(platform)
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

/** A ride for 3.50. */
async function findOffer() {
  const [from, to] = agency.favoriteLocations.all.map(({ location }) => location.coordinates)
  const { estimates } = ApiClientBuilder.build()
  const { bookingOptions } = await estimates.getBookingOptions({
    riderId: rider.id,
    serviceId: agency.services.all[0]!.id,
    createdInterface: 'riderInterface',
    numRiders: 1,
    requestedPickupAddress: 'Here',
    requestedPickupLongitude: from![0],
    requestedPickupLatitude: from![1],
    requestedDropoffAddress: 'There',
    requestedDropoffLongitude: to![0],
    requestedDropoffLatitude: to![1],
  })
  return bookingOptions![0]!.payload as EstimateOutput
}

/** Books it as screens do. */
async function press(estimate: EstimateOutput) {
  const what = `book ${estimate.id}`
  const earlier = await lookForEarlier<Ride>(what)
  if (earlier) return { success: true, value: earlier }
  const { requests } = ApiClientBuilder.build({ timeoutSeconds: busySeconds })
  const book = (payment: PaymentReference) => ({
    riderId: rider.id,
    estimateId: estimate.id,
    originalRequestedTs: null,
    requestedPickupAddress: estimate.requestedPickupAddress,
    requestedPickupLocation: estimate.requestedPickupLocation,
    requestedDropoffAddress: estimate.requestedDropoffAddress,
    requestedDropoffLocation: estimate.requestedDropoffLocation,
    riders: estimate.riders,
    accessibilityFeatures: [],
    metadata: {},
    ...payment,
  })
  return PaymentFlowHelper.purchase(card!, { amount: estimate.fare.total, currency }, (payment) =>
    doOnce(what, {
      send: () => requests.post(book(payment)),
      async look() {
        const { data } = await requests.list({ status: 'accepted' })
        return data.find(({ estimateId }) => estimateId === estimate.id)
      },
    }),
  )
}

describe.each(['/v1/charges', '/v1/requests'])('with the answer of %s', (path) => {
  test.each([
    ['lost', { kind: 'lost' }],
    ['unreadable', { kind: 'malformed' }],
    ['empty', { kind: 'empty' }],
    ['never coming', { kind: 'hang' }],
    ['a failure', { kind: 'error', status: 503 }],
  ] as const)('%s, the rider ends with one ride and one charge', async (_case, fault) => {
    const offer = await findOffer()
    await platform.spoil({ ...fault, path, method: 'POST', times: 1 })
    const isBooked = { success: true }
    const first = await outcomeOf(press(offer))
    if (first instanceof Error) expect(await outcomeOf(press(offer))).toMatchObject(isBooked)
    else expect(first).toMatchObject(isBooked)

    const [ride] = agency.requests.all
    expect(agency.requests.all).toHaveLength(1)
    expect(agency.charges.all).toMatchObject([{ requestId: ride!.id }])
  })
})

const price = { amount: 1250, currency } as const
const purchase = () => outcomeOf(PaymentFlowHelper.purchase(card!, price, buy))

test.each([
  ['refused for its riders', 'ValidationError', 1, 1],
  ['refused for good', 'ValidationError', 2, 2],
  ['refused while no vehicle is free', 'NoDriversAvailableError', 3, 1],
  ['refused for its price', 'InsufficientChargeError', 1, 2],
])('a purchase that was %s takes so many charges in the end', async (_case, name, times, count) => {
  const refusal = { isHttpClientError: true, response: { status: 400, data: { name } } }
  for (let time = 0; time < times; time++) {
    buy.mockRejectedValueOnce(Object.assign(new Error('Refused'), refusal))
    const isExpected = name === 'InsufficientChargeError'
    const reason = { message: 'Purchase price has changed, please re-confirm payment.' }
    expect(await purchase()).toMatchObject(isExpected ? { success: false, reason } : refusal)
  }
  expect(await purchase()).toMatchObject({ success: true })
  expect(agency.charges.all).toHaveLength(count)
})

test('a charge that had bought nothing when the app was closed pays for the next purchase', async () => {
  const prices = [{ ...price, paymentMethodId: card!.id }]
  await new SessionCharges().payAll(prices)
  const [paid] = await new SessionCharges().payAll(prices)
  expect(agency.charges.all).toMatchObject([{ id: paid!.chargeId }])
})

test('a purchase that fails leaves its charge for the next, whatever was bought meanwhile', async () => {
  const refusal = { response: { status: 400, data: { name: 'NoDriversAvailableError' } } }
  buy.mockImplementationOnce(async () => {
    expect(await PaymentFlowHelper.purchase(card!, price, buy)).toMatchObject({ success: true })
    throw refusal
  })
  await purchase()
  await purchase()
  expect(agency.charges.all).toHaveLength(2)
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
