import type { Point } from '@quillon/geometry/geoJson'

import type { Request } from './request'
import type { LegMode } from '../vocabulary/journey'

/** Everything is optional: on-demand legs carry a request's fields, the others those of a route. */
export type JourneyLeg = Partial<OnDemandFields> & {
  /** Of the request, when the leg is on demand. */
  id?: string
  mode?: LegMode
  /** The rider boards at the first and alights at the last. */
  steps?: JourneyStep[]
  /** Hexadecimal, with or without "#", like the text colour. */
  routeColor?: string | null
  routeTextColor?: string | null
  routeLongName?: string | null
  routeShortName?: string | null
  /** Encoded. */
  polyline?: string
  duration?: number
  headsign?: string | null
  /** The rider stays on board. */
  interlineWithPreviousLeg?: boolean | null
  pickupAddress?: string
  dropoffAddress?: string
  pickupLocation?: Point
  dropoffLocation?: Point
  startTs?: number
  startMinTs?: number
  startMaxTs?: number
  initialStartTs?: number
  initialStartMinTs?: number
  initialStartMaxTs?: number
  endTs?: number
  endMinTs?: number
  endMaxTs?: number
  initialEndTs?: number
  initialEndMinTs?: number
  initialEndMaxTs?: number
  travelDistanceM?: number
  nextDepartures?: FixedLegNextDeparture[]
  tripGtfsId?: string | null
  routeGtfsId?: string | null
}

/** The fields of `Request` that an on-demand leg carries. */
type OnDemandFields = Omit<
  Request,
  | 'riderId'
  | 'dutyIdentifier'
  | 'paymentMethodType'
  | 'representativeId'
  | 'recurrenceInstanceDirection'
  | 'baseBoardingTime'
  | 'fixedRouteTravelDuration'
  | 'misbookings'
>

/** A stop that a fixed-route leg passes; `gtfsId` is its id in the transit data. */
export type JourneyStep = { name: string; location: Point; gtfsId: string | null }

export type FixedLegNextDeparture = {
  ts: number
  /** Headway, on routes that run by frequency. */
  frequencyInSec?: number
  /** The last of the day. */
  isLast?: boolean
}
