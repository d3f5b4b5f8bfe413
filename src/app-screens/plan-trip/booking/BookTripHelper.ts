import type { PaymentReference } from '@quillon/api-client/client/charges'
import type { NewRequest } from '@quillon/api-client/client/requests'
import type { EstimateOutput } from '@quillon/api-client/records/estimate'
import type { MultimodalJourney } from '@quillon/api-client/records/journey'
import type { JourneyOption, JourneyOptionLeg } from '@quillon/api-client/records/journeyOption'
import type { Request } from '@quillon/api-client/records/request'
import { Resources } from '@quillon/api-client/vocabulary/resources'
import { buildPoint } from '@quillon/geometry/geoJson'
import { Time } from '@quillon/time/Time'

import { AnalyticsHelper } from '@/app-core/analytics/AnalyticsHelper'
import { EventName } from '@/app-core/analytics/EventName'
import { queryClient } from '@/app-core/queries/queryClient'
import type { PlanTripParams } from '@/app-core/routing/planTripParams'
import { TripType } from '@/app-core/routing/tripVocabulary'
import { getJourneyTrace } from '@/app-screens/booked-trips/stores/findBookedTrip'
import { JourneyStore } from '@/app-screens/booked-trips/stores/JourneyStore'
import { RequestStore } from '@/app-screens/booked-trips/stores/RequestStore'
import { getPurchased } from '@/app-screens/payments/rules/paymentFailure'
import { findPaymentMethod } from '@/app-screens/payments/stores/findPaymentMethod'
import {
  PaymentFlowHelper,
  type JourneyPayment,
} from '@/app-screens/payments/stores/PaymentFlowHelper'
import { st } from '@/locales'

import { bookOnce, buildWish } from './bookOnce'
import { showCallToBookAlert } from './showCallToBookAlert'
import {
  getPaymentTypeId,
  JourneyOptionConverter,
  type BookedOption,
} from '../rules/JourneyOptionConverter'
import { isOfferOver } from '../rules/offers'
import { isOnDemand, shouldCallToBookFixedRouteLeg } from '../rules/optionLegKinds'
import { PlanTripStore } from '../stores/PlanTripStore'

/** `isActive`: the trip is under way or about to begin. */
export type BookTripResult =
  | { type: typeof TripType.Request; id: string; isActive: boolean; serviceId?: string }
  | { type: typeof TripType.Journey; id: string; isActive: boolean }

/** With the rider for whom the trip was confirmed. */
type BookedParams = PlanTripParams & { riderId: string }

/**
 * Books the trip that the rider has confirmed, and pays for it. An earlier booking of which nobody knows
 * what came is looked for first.
 */
export const BookTripHelper = {
  async bookRequestFromEstimate(
    params: PlanTripParams,
    estimate: EstimateOutput,
  ): Promise<BookTripResult> {
    // Read before anything is waited for: meanwhile the rider may begin to plan for someone else.
    const riderId = PlanTripStore.getRider().id
    const requestedTs = params.pickupTs ?? params.dropoffTs ?? null
    const body = BookTripHelper.buildRequestPostBody(riderId, params, estimate, requestedTs)
    const { total: amount, currency } = estimate.fare
    const request = await bookOnce<Request, PaymentReference>({
      wish: buildWish(TripType.Request, { ...params, riderId }, estimate.estimatedPickupTime.ts),
      trace: { rideOf: estimate.id },
      pay: async (buy) =>
        getPurchased(
          await PaymentFlowHelper.purchase(
            await findPaymentMethod(params.paymentMethodId),
            { amount, currency, offer: estimate.id },
            buy,
          ),
        ),
      send: (payment) =>
        RequestStore.createRequest({
          ...body,
          paymentMethodTypeId: getPaymentTypeId(
            params,
            estimate.serviceId,
            'chargeId' in payment ? payment.chargeId : undefined,
          ),
          ...payment,
        }),
    })
    AnalyticsHelper.track(EventName.RequestBooked, {
      estimateId: estimate.id,
      requestId: request.id,
      requestStatus: request.status,
    })
    return toRequestResult(request)
  },

  async bookRequestFromJourneyOption(
    planned: PlanTripParams,
    option: JourneyOption,
  ): Promise<BookTripResult> {
    const params = { ...planned, riderId: PlanTripStore.getRider().id }
    const rides = option.legs.filter(isOnDemand)
    if (rides.length === 0) return BookTripHelper.createJourney(params, option)
    if (!rides.every(canBeBooked)) {
      // The confirmation then shows what there is instead.
      void queryClient.invalidateQueries({ queryKey: [Resources.JourneyOptions] })
      throw new Error(st.screens.request.rideNoLongerAvailableContent())
    }
    if (option.legs.some(shouldCallToBookFixedRouteLeg)) {
      await showCallToBookAlert()
    }
    return BookTripHelper.purchaseAndCreateJourney(params, option)
  },

  buildRequestPostBody: (
    riderId: string,
    params: PlanTripParams,
    estimate: EstimateOutput,
    requestedTs: number | null,
  ): Omit<NewRequest, 'chargeId' | 'paymentMethodId'> => ({
    riderId,
    estimateId: estimate.id,
    originalRequestedTs: requestedTs,
    requestedPickupAddress: params.pickupAddress,
    requestedPickupLocation: buildPoint(params.pickupLng, params.pickupLat),
    requestedDropoffAddress: params.dropoffAddress,
    requestedDropoffLocation: buildPoint(params.dropoffLng, params.dropoffLat),
    riders: estimate.riders,
    accessibilityFeatures: estimate.accessibilityFeatures,
    paymentMethodTypeId: params.paymentMethodTypeId,
    notes: params.notes,
    metadata: params.metadata ?? {},
    lockedToDutyId: estimate.lockedToDutyId,
    pickupNotes: params.pickupNotes,
    dropoffNotes: params.dropoffNotes,
  }),

  showCallToBookAlert,

  async purchaseAndCreateJourney(
    params: BookedParams,
    option: JourneyOption,
  ): Promise<BookTripResult> {
    const prices = option.legs.filter(isOnDemand).flatMap(({ estimate }) => {
      if (!estimate) return []
      const { total: amount, currency } = estimate.fare
      return { amount, currency, estimateId: estimate.id }
    })
    return bookJourney<JourneyPayment>(params, option, async (buy) =>
      getPurchased(
        await PaymentFlowHelper.purchaseJourney(
          await findPaymentMethod(params.paymentMethodId),
          prices,
          buy,
        ),
      ),
    )
  },

  createJourney: (params: BookedParams, option: BookedOption): Promise<BookTripResult> =>
    bookJourney(params, option),
}

async function bookJourney<Payment extends JourneyPayment | undefined = undefined>(
  params: BookedParams,
  option: BookedOption,
  pay?: (buy: (payment: Payment) => Promise<MultimodalJourney>) => Promise<MultimodalJourney>,
): Promise<BookTripResult> {
  const build = (payment?: JourneyPayment) =>
    JourneyOptionConverter.convertJourneyOptionToPostBody(withCharges(option, payment), params)
  const journey = await bookOnce<MultimodalJourney, Payment>({
    wish: buildWish(TripType.Journey, params, option.scheduledStartTs),
    trace: { journey: getJourneyTrace(build()) },
    pay,
    send: (payment) => JourneyStore.createJourney(build(payment)),
  })
  return toJourneyResult(journey)
}

/** The platform would refuse a ride without its places or a valid offer, after it is paid for. */
const canBeBooked = ({ estimate, pickupLocation, dropoffLocation }: JourneyOptionLeg) =>
  Boolean(estimate?.id && pickupLocation && dropoffLocation) &&
  !isOfferOver(estimate!, Time.getNowTs())

const withCharges = (option: BookedOption, payment?: JourneyPayment): BookedOption => ({
  ...option,
  legs: option.legs.map((leg) => {
    const charges = payment && 'charges' in payment && isOnDemand(leg) ? payment.charges : []
    const charge = charges.find(({ estimateId }) => estimateId === leg.estimate?.id)
    return charge ? { ...leg, chargeId: charge.chargeId } : leg
  }),
})

const toRequestResult = ({ id, serviceId }: Request): BookTripResult => ({
  type: TripType.Request,
  id,
  serviceId: serviceId ?? undefined,
  isActive: RequestStore.activeRequest?.id === id,
})

const toJourneyResult = (journey: MultimodalJourney): BookTripResult => ({
  type: TripType.Journey,
  id: journey.id,
  isActive: JourneyStore.isActiveRequest(journey),
})
