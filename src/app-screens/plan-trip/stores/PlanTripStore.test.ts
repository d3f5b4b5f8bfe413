import { autorun } from 'mobx'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { PaymentMethodStore } from '@/app-screens/payments/stores/PaymentMethodStore'
import { PaymentMethodTypeStore } from '@/app-screens/payments/stores/PaymentMethodTypeStore'
import { showAlert } from '@/device/alert'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { PlanTripStoreClass } from './PlanTripStore'
import { RepresenteeStore } from './RepresenteeStore'
import type { AlternateEstimate, TripOptionRecord } from '../rules/TripOptionRecord'

jest.mock('@/device/alert')

const platform = startPlatform()
const { agency, rider } = signIn(platform)
const card = agency.paymentMethods.all[0]!
let store: PlanTripStoreClass

beforeEach(async () => {
  await PaymentMethodStore.fetchPaymentMethods()
  store = new PlanTripStoreClass()
  store.init()
})

test("a planning begins with the rider's own defaults below what is given", () => {
  const riders = [{ type: 'child' as const, count: 2 }]
  store.init({ riders, notes: undefined, pickupAddress: '1 Main Street' })
  expect(store.partialParams).toEqual({
    riderId: rider.id,
    riders,
    accessibilityFeatures: [],
    notes: undefined,
    pickupAddress: '1 Main Street',
    paymentMethodId: card.id,
    paymentMethodTypeId: card.paymentMethodTypeId,
    metadata: null,
  })
  expect(store.getParams()).toBeNull()
})

test('nobody travels without anyone, whatever the agency has noted', () => {
  AuthenticatorHelper.setRider({ ...rider, defaultRiders: [] })
  store.init()
  expect(store.partialParams?.riders).toEqual([{ type: 'adult', count: 1 }])
  AuthenticatorHelper.setRider(rider)
})

test('a trip planned while the account still loads stays, and is paid by default', async () => {
  AuthenticatorHelper.setUserOrgToken(null)
  PaymentMethodStore.clear()
  signIn(platform)
  store.init({ dropoffAddress: '1 Main Street' })
  await PaymentMethodTypeStore.fetchPaymentMethodTypes()
  store.prepare()
  expect(store.partialParams).toMatchObject({
    paymentMethodId: undefined,
    paymentMethodTypeId: undefined,
  })
  await PaymentMethodStore.fetchPaymentMethods()
  expect(store.partialParams).toMatchObject({
    dropoffAddress: '1 Main Street',
    paymentMethodId: card.id,
  })
  store.clear()
  store.prepare()
  expect(store.partialParams).toMatchObject({ riderId: rider.id })
})

test('whoever travels brings their own needs, and the signed-in rider pays', () => {
  const defaultAccessibilityFeatures = [{ type: 'wheelchair' as const, count: 1 }]
  const ada = { ...rider, id: 'ada', defaultNotes: 'Ring twice', defaultAccessibilityFeatures }
  RepresenteeStore.setRepresentees([ada])
  store.updateRider(ada)
  expect(store.getRider()).toBe(ada)
  expect(store.partialParams).toMatchObject({
    riderId: 'ada',
    notes: 'Ring twice',
    accessibilityFeatures: defaultAccessibilityFeatures,
    paymentMethodId: card.id,
  })
  store.updateRider(rider)
  expect(store.partialParams?.notes).toBeUndefined()

  // As a trip like an earlier one is.
  store.init({ riderId: 'ada' })
  expect(store.partialParams?.notes).toBe('Ring twice')
})

test('a rider who is not known is told of once, and the signed-in one travels', async () => {
  store.updateParams({ riderId: 'nobody' })
  store.getRider()
  await Promise.resolve()
  // The list may still have them.
  expect(showAlert).not.toHaveBeenCalled()
  await RepresenteeStore.fetchRepresentees()
  expect([store.getRider().id, store.getRider().id]).toEqual([rider.id, rider.id])
  await Promise.resolve()
  expect(showAlert).toHaveBeenCalledTimes(1)
})

const estimateOf = (serviceId: string) => ({ estimate: { serviceId } }) as TripOptionRecord
const journey = { journeyOption: { id: 'j' } } as TripOptionRecord

test.each([
  ['the same service', estimateOf('a'), true],
  ['another service', estimateOf('b'), false],
  ['a journey', journey, false],
  ['no option', null, false],
])("answers to a service's questions with %s", (_case, option, areKept) => {
  const metadata = { reason: 'Work' }
  store.setTripOption(estimateOf('a'))
  store.updateParams({ metadata })
  store.setTripOption(option)
  expect(store.partialParams?.metadata).toEqual(areKept ? metadata : null)
})

test('a picked time moves the trip until the rider chooses among the options again', () => {
  const offerFrom = (minTs: number) =>
    ({
      serviceId: 'a',
      pickupWalkingDuration: 60,
      estimatedPickupTime: { minTs },
    }) as AlternateEstimate
  store.updateParams({ pickupTs: 1000 })
  store.pickTime(offerFrom(2000))
  store.pickTime(offerFrom(3000))
  expect(store.partialParams).toMatchObject({ pickupTs: 2940, dropoffTs: undefined })
  store.forgetPickedTimes()
  expect(store.partialParams?.pickupTs).toBe(1000)
  expect(store.selectedAlternateEstimates.size).toBe(0)
})

test('a trip that stays the same wakes nobody', () => {
  let looks = 0
  const stop = autorun(() => void [store.partialParams, looks++])
  store.updateParams({ riderId: rider.id })
  store.setTripOption(journey)
  stop()
  expect(looks).toBe(1)
})
