import { runInAction } from 'mobx'

import type { EstimateOutput } from '@quillon/api-client/records/estimate'
import type { JourneyOption } from '@quillon/api-client/records/journeyOption'
import { PermissionType } from '@quillon/permissions/PermissionType'

import { getBookingOptions } from '@/app-core/api/estimates'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { PaymentMethodStore } from '@/app-screens/payments/stores/PaymentMethodStore'
import { PaymentMethodTypeStore } from '@/app-screens/payments/stores/PaymentMethodTypeStore'
import { hurry, outcomeOf } from '@/testing/outcomeOf'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { BookTripHelper } from './BookTripHelper'
import { PlanTripStore } from '../stores/PlanTripStore'
import { RequestStore } from '../stores/RequestStore'

const platform = startPlatform({ world: 'one-organisation' })
const { agency, rider } = signIn(platform)
const [service] = agency.services.all

const trip = {
  riderId: rider.id,
  pickupAddress: '1 Main Street',
  pickupLat: 45.35311,
  pickupLng: -74.194834,
  dropoffAddress: '2 Main Street',
  dropoffLat: 45.369946,
  dropoffLng: -74.214995,
  paymentMethodId: rider.defaultPaymentMethodId!,
  metadata: null,
}

async function findEstimate(): Promise<EstimateOutput> {
  const { bookingOptions } = await getBookingOptions({
    riderId: rider.id,
    createdInterface: 'riderInterface',
    numRiders: 1,
    serviceId: service!.id,
    requestedPickupAddress: trip.pickupAddress,
    requestedDropoffAddress: trip.dropoffAddress,
    requestedPickupLatitude: trip.pickupLat,
    requestedPickupLongitude: trip.pickupLng,
    requestedDropoffLatitude: trip.dropoffLat,
    requestedDropoffLongitude: trip.dropoffLng,
  })
  return bookingOptions![0]!.payload as EstimateOutput
}

const press = (estimate: EstimateOutput) =>
  outcomeOf(BookTripHelper.bookRequestFromEstimate(trip, estimate))

const bookings = () => platform.requests.filter((request) => /POST .*\/requests$/.test(request))

beforeEach(async () => {
  hurry()
  await platform.mend()
  runInAction(() => (AuthenticatorHelper.permissions = [PermissionType.GET_OWN_CHARGE]))
  for (const charge of agency.charges.all) agency.charges.remove(charge)
  for (const ride of agency.requests.all) agency.requests.remove(ride)
  await Promise.all([
    PaymentMethodStore.fetchPaymentMethods(),
    PaymentMethodTypeStore.fetchPaymentMethodTypes(),
  ])
  PlanTripStore.init(trip)
  platform.requests.length = 0
})
afterEach(() => {
  RequestStore.clear()
  jest.useRealTimers()
})

function expectOneRidePaidOnce() {
  const [ride] = agency.requests.all
  expect(agency.requests.all).toHaveLength(1)
  expect(agency.charges.all).toMatchObject([{ requestId: ride!.id, amount: 350 }])
}

test.each(['lost', 'malformed', 'empty'] as const)(
  'when the answer to a booking is %s, the rider still arrives at the booked ride',
  async (kind) => {
    await platform.spoil({ kind, method: 'POST', path: '/v1/requests', times: 1 })
    const result = await press(await findEstimate())
    expect(result).toEqual({
      type: 'request',
      id: agency.requests.all[0]!.id,
      serviceId: service!.id,
      isActive: true,
    })
    expect(bookings()).toHaveLength(1)
    expectOneRidePaidOnce()
  },
)

test('a booking that failed is made by the next press, with the charge that is there', async () => {
  await platform.spoil({
    kind: 'error',
    status: 503,
    method: 'POST',
    path: '/v1/requests',
    times: 1,
  })
  const estimate = await findEstimate()
  expect(await press(estimate)).toMatchObject({ response: { status: 503 } })
  expect(agency.requests.all).toEqual([])

  expect(await press(await findEstimate())).toMatchObject({ type: 'request' })
  expectOneRidePaidOnce()
})

test('while nothing can be read back, nobody books again; the next press finds the ride', async () => {
  await platform.spoil({ kind: 'lost', path: '/v1/requests' })
  expect(await press(await findEstimate())).toMatchObject({ name: 'OutcomeUnknownError' })
  expect(await press(await findEstimate())).toMatchObject({ name: 'OutcomeUnknownError' })

  await platform.mend()
  expect(await press(await findEstimate())).toMatchObject({ id: agency.requests.all[0]!.id })
  expect(bookings()).toHaveLength(1)
  expectOneRidePaidOnce()
})

test('a saved card that the app could not load is never replaced by cash', async () => {
  PaymentMethodStore.clear()
  expect(await press(await findEstimate())).toMatchObject({ type: 'request' })
  expectOneRidePaidOnce()
})

test('a journey whose vehicle has come and gone is not paid for', async () => {
  const estimate = await findEstimate()
  const { requestedPickupLocation: pickupLocation, requestedDropoffLocation: dropoffLocation } =
    estimate
  const leg = { mode: 'onDemand', estimate, pickupLocation, dropoffLocation }
  jest.setSystemTime((estimate.estimatedPickupTime.maxTs + 1) * 1000)
  const option = { legs: [leg] } as JourneyOption
  expect(await outcomeOf(BookTripHelper.bookRequestFromJourneyOption(trip, option))).toMatchObject({
    message: expect.stringContaining('no longer available'),
  })
  expect(agency.charges.all).toEqual([])
})
