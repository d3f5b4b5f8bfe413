import type { ConditionalEligibility } from '@quillon/api-client/records/bookingOption'
import type { EstimateOutput, EstimateService } from '@quillon/api-client/records/estimate'
import type { FareRedemptionStub, FareStub } from '@quillon/api-client/records/fare'
import type { JourneyOption, JourneyOptionLeg } from '@quillon/api-client/records/journeyOption'
import type { RequestIntentType } from '@quillon/domain-logic/request'

/** One time at which a service offers the trip. */
export type AlternateEstimate = EstimateOutput & {
  conditionalEligibility?: ConditionalEligibility
  /** Of a trip planned for a certain time: the offer keeps to it. */
  isDesiredWindow?: boolean
}

/** The offer that stands for its service among the options, and all that came in the same answer. */
export type ServiceEstimate = AlternateEstimate & {
  service: EstimateService
  alternates: readonly AlternateEstimate[]
}

/** The platform's journey options have no ids, so that the app gives them one. */
export type IdentifiedJourneyOption = JourneyOption & { id: string }

/** A leg of an option. The walks to and from a single ride have no more than the first fields. */
export type OptionLeg = Pick<JourneyOptionLeg, 'mode' | 'duration' | 'pickupType' | 'dropoffType'> &
  Partial<JourneyOptionLeg>

/** What riders compare. */
export type RideOptionProps = {
  /** Of the service, or of the journey option. */
  id: string
  durationText: string
  pickupText: string
  legs: OptionLeg[]
  shouldShowFare: boolean
  intentType: RequestIntentType
  fareTarget: { fare: FareStub; fareRedemptions?: FareRedemptionStub[] }
  isEligibleToRide: boolean
  conditionalEligibility?: ConditionalEligibility
}

/** One way to make the planned trip: a ride with one service, or a journey of several legs. */
export type TripOptionRecord = RideOptionProps &
  (
    | { estimate: ServiceEstimate; journeyOption?: undefined }
    | { estimate?: undefined; journeyOption: IdentifiedJourneyOption }
  )
