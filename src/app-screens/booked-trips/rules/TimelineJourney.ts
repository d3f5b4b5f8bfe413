import type { EstimateOutput } from '@quillon/api-client/records/estimate'
import type { MultimodalJourney } from '@quillon/api-client/records/journey'
import type { JourneyLeg } from '@quillon/api-client/records/journeyLeg'
import type { JourneyOption, JourneyOptionLeg } from '@quillon/api-client/records/journeyOption'
import type {
  RequestAccessibilityFeature,
  RequestRiderType,
} from '@quillon/api-client/records/party'
import type { Request } from '@quillon/api-client/records/request'
import type { LegMode } from '@quillon/api-client/vocabulary/journey'
import type { LineString, Point } from '@quillon/geometry/geoJson'

import type { TripType } from '@/app-core/routing/tripVocabulary'

import type { onDemandLegFields } from './onDemandLegFields'

/** Of a fetched journey or its legs the id alone; of all else the kind of the source with its id. */
export type MixedId = string | { type: TripType; id: string }

/** The id of the source, if it is of that kind. A fetched id could be of any. */
export function extractMixedIdValue(type: TripType, id: MixedId | null | undefined): string | null {
  if (!id) return null
  if (typeof id === 'string') return id
  return id.type === type ? id.id : null
}

/**
 * Any trip as riders see it, booked or not, from door to door: the start is when the rider sets out,
 * the end when the last walk is done. It is handed on as `journey`, also when it is a single ride.
 */
export type TimelineJourney = DoorToDoor &
  Partial<Omit<JourneyOption & MultimodalJourney, keyof DoorToDoor>>

type DoorToDoor = {
  id: MixedId
  /** Empty when the source names nobody. */
  riderId: string
  riders: RequestRiderType[]
  accessibilityFeatures: RequestAccessibilityFeature[] | null
  createdAt: number
  updatedAt: number
  requestedStartAddress: string
  requestedStartLocation: Point
  requestedStartLocationName: string
  /** Only of a ride. */
  requestedStartLocationNotes?: string | null
  requestedEndAddress: string
  requestedEndLocation: Point
  requestedEndLocationName: string
  requestedEndLocationNotes?: string | null
  /** Where the rider boards the first vehicle; of a journey, where it was asked to start. */
  scheduledPickupAddress: string | null
  scheduledPickupLocation: Point | null
  scheduledDropoffAddress: string | null
  scheduledDropoffLocation: Point | null
  scheduledStartTs: number
  scheduledMinStartTs: number
  scheduledMaxStartTs: number
  scheduledEndTs: number
  scheduledMinEndTs: number
  scheduledMaxEndTs: number
  cancelledTs: number | null
  legs: TimelineLeg[]
}

export type TimelineLeg = WalkLeg | OnDemandLeg | FixedLeg

export type WalkLeg = LegBase & {
  mode: typeof LegMode.Walk
  /** In whole minutes, unlike every other duration. */
  duration: number
  polyline: string | null
  /** Only of a ride or its estimate; an arc where the way isn't known. */
  polylineDecoded?: LineString | null
}

/** The same fields before and after the booking, so that one view shows both. */
export type OnDemandLeg = LegBase &
  Pick<Request, (typeof onDemandLegFields)[number]> & {
    mode: typeof LegMode.OnDemand
    /** The offer, while the leg is planned. */
    estimate?: EstimateOutput | Request['estimate']
  }

export type FixedLeg = LegBase & {
  mode: Exclude<LegMode, typeof LegMode.Walk | typeof LegMode.OnDemand>
}

/** What a leg keeps of the journey, booked or planned, that it comes from. */
type LegBase = Partial<Pick<JourneyLeg, TravelField>> &
  Partial<Pick<JourneyOptionLeg, 'alerts' | 'pickupType' | 'dropoffType' | 'agencyPhoneNumber'>> & {
    id: MixedId
    /** When the leg was made from its source, so that it is new with each of them. */
    updatedAt: number
    tripGtfsId?: string | null
    /** Encoded. */
    polyline?: string | null
  }

type TravelField = Exclude<keyof JourneyLeg, keyof Request | 'mode' | 'polyline' | 'tripGtfsId'>
