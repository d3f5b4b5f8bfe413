import { isDeepStrictEqual } from 'node:util'

import type { NewRequest } from '@quillon/api-client/client/requests'
import type { Request } from '@quillon/api-client/records/request'
import { NoDriversAvailableError } from '@quillon/api-client/vocabulary/NoDriversAvailableError'
import { ForbiddenError } from '@quillon/error-types/accessErrors'
import { InsufficientChargeError, PaymentMethodError } from '@quillon/error-types/paymentErrors'
import {
  ConditionalEligibilityError,
  ConflictError,
  ValidationError,
} from '@quillon/error-types/requestErrors'

import { judge, mayStayUnmatched } from './bookingOptions'
import { bookRide } from './bookRide'
import { changeRules, rulesOf } from './dispatchRules'
import { fareFor } from './fares'
import { findPassDiscounts, redeemPasses } from './passes'
import type { Ride } from './Ride'
import type { Asked } from '../core/answer'
import { preparePayment, type Payment } from '../core/pay'
import type { Agency, World } from '../core/World'

/** A ride as it is sent to be booked, alone or as a leg of a journey. */
export type NewRide = Pick<
  NewRequest,
  'riderId' | 'estimateId' | 'requestedPickupLocation' | 'requestedDropoffLocation' | 'riders'
> &
  Partial<
    Pick<Request, 'originalRequestedTs' | 'notes' | 'pickupNotes' | 'dropoffNotes' | 'metadata'>
  > &
  Partial<Pick<Request, 'accessibilityFeatures' | 'paymentMethodTypeId'>> &
  Payment

export const mayBookFor = ({ agency, rider }: Pick<Asked, 'agency' | 'rider'>, riderId: string) =>
  riderId === rider.id ||
  agency.representatives
    .where({ representativeId: rider.id, status: 'active' })
    .some(({ representeeId }) => representeeId === riderId)

/**
 * Books what the rider was offered, for whom and where it was offered. Either all of the rides are
 * booked or none.
 */
export function bookFor(asked: Asked, bookings: NewRide[]): Request[] {
  const { world, agency, rider } = asked
  const ids = bookings.map(({ estimateId }) => estimateId)
  if (new Set(ids).size < ids.length) throw new ConflictError()

  const checked = bookings.map((booking) => {
    if (!mayBookFor(asked, booking.riderId)) throw new ForbiddenError()
    const ride = agency.rides.get(booking.estimateId)
    checkOffer(world, agency, ride, booking)
    checkMethod(agency, ride, booking)
    const { total, currency } = ride.estimate.fare
    const price = { amount: total, currency }
    return { booking, ride, payment: preparePayment(world, agency, rider, booking, price) }
  })
  return checked.map(({ booking, ride, payment }) => {
    const { paymentMethodId } = payment
    const request = bookRide(world, agency, ride, {
      ...booking,
      creatorId: rider.id,
      paymentMethodId,
    })
    payment.take({ requestId: request.id })
    redeemPasses(agency, request)
    return request
  })
}

/** An offer can be taken once, while it stands, as it was made. */
function checkOffer(world: World, agency: Agency, ride: Ride, booking: NewRide) {
  const { estimate } = ride
  const service = agency.services.get(estimate.serviceId)
  if (agency.requests.where({ estimateId: ride.id }).length) throw new ConflictError()
  if (estimate.estimatedPickupTime.maxTs < world.clock.now()) {
    throw new ValidationError('The pickup time of this estimate has passed')
  }
  const isSame =
    estimate.riderId === booking.riderId &&
    isDeepStrictEqual(estimate.requestedPickupLocation, booking.requestedPickupLocation) &&
    isDeepStrictEqual(estimate.requestedDropoffLocation, booking.requestedDropoffLocation) &&
    countsOf(estimate.riders) === countsOf(booking.riders) &&
    countsOf(estimate.accessibilityFeatures) ===
      countsOf(booking.accessibilityFeatures ?? estimate.accessibilityFeatures)
  if (!isSame) throw new ValidationError('The estimate was made for another trip')

  if (ride.isTaken && !mayStayUnmatched(service)) {
    throw new NoDriversAvailableError(() => 'No drivers are available for this trip')
  }
  if (judge(agency, { ...estimate, service }).approvals?.some(({ isMet }) => !isMet)) {
    throw new ConditionalEligibilityError('The rider is not eligible for this trip')
  }
  const { fare, fareRise } = rulesOf(agency, service.id)
  changeRules(agency, service.id, { fare: fare + fareRise, fareRise: 0 })
  const passes = findPassDiscounts(agency, estimate.riderId)
  if (fareFor(agency, service.id, estimate.riders, passes).fare.total > estimate.fare.total) {
    throw new InsufficientChargeError()
  }
}

const countsOf = (entries: readonly { type: string; count: number }[]) =>
  entries
    .filter(({ count }) => count > 0)
    .map(({ type, count }) => `${type}:${count}`)
    .toSorted()
    .join()

/** Journeys have no room for answers, so that only single rides need them. */
export function checkAnswers(agency: Agency, metadata: Record<string, unknown>) {
  const open = agency.customFields.request.find(
    ({ key, isRequired, status, riderInterfaceVisibility }) =>
      isRequired &&
      status === 'active' &&
      riderInterfaceVisibility === 'edit' &&
      (metadata[key] ?? '') === '',
  )
  if (open) throw new ValidationError(`An answer is missing: ${open.label}`)
}

/** The service must take the way to pay, and who doesn't pay on board needs a saved method. */
function checkMethod(agency: Agency, { estimate }: Ride, booking: NewRide) {
  const mayPayLater = agency.organization.featureFlags.includes('allowBookingWithoutPaymentMethod')
  if (booking.chargeId || estimate.fare.cost === 0 || mayPayLater) return
  const { enabledPaymentMethodTypes: enabled } = agency.services.get(estimate.serviceId)
  const method = agency.paymentMethods.find(booking.paymentMethodId)
  const typeId = method?.paymentMethodTypeId ?? booking.paymentMethodTypeId
  const isPaidOnBoard = (id: string) =>
    agency.paymentMethodTypes.find(id)?.paymentProviderId === null
  const accepted = method ? enabled : enabled.filter(isPaidOnBoard)
  if (typeId ? !accepted.includes(typeId) : accepted.length === 0) {
    throw new PaymentMethodError(() => 'This payment method cannot be used for this trip')
  }
}
