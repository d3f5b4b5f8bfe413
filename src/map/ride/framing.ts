import { circle } from '@quillon/geometry/shapes'

import type { EdgePadding, MapCoordinate } from '@/device/map-view/types'

import { showPickupRadius, type RideEnds } from './rideEnds'
import {
  geoJsonPolygonToCoordList,
  geoJsonToCoords,
  lineStringToCoords,
} from '../camera/conversions'

/** Room for the labels beside a ride's markers. */
export const ExtraPadding: EdgePadding = { top: 64, right: 32, bottom: 0, left: 32 }
export const EmptyPadding: EdgePadding = { top: 0, right: 0, bottom: 0, left: 0 }

const edge = 32
/** A pickup area is drawn wider than its middle. */
const edgeOfPickupArea = 50

type Options = { bottomSheetHeight?: number; extraPadding?: EdgePadding }

/** What stays free around a ride. The shared map rises by half of its sheet, so that both ends give way. */
export function getEdgePadding(
  ride?: Partial<RideEnds> | null,
  { bottomSheetHeight = 0, extraPadding = ExtraPadding }: Options = {},
): EdgePadding {
  const base = ride && showPickupRadius(ride) ? edgeOfPickupArea : edge
  const add = (extra: number) => Math.max(0, base + extra)
  return {
    top: add(extraPadding.top + bottomSheetHeight / 2),
    right: add(extraPadding.right),
    bottom: add(extraPadding.bottom + bottomSheetHeight / 2),
    left: add(extraPadding.left),
  }
}

const withoutRepeats = (coordinates: MapCoordinate[]) => [
  ...new Map(coordinates.map((each) => [`${each.latitude},${each.longitude}`, each])).values(),
]

/** Everything on the pickup's side, the walk or the area included. */
export function getPickupMarkerCoordinates(ride: RideEnds): MapCoordinate[] {
  const { requestedPickupLocation, scheduledPickupLocation, scheduledPickupRadius } = ride
  const walk = !showPickupRadius(ride) && ride.pickupWalkingPolyline
  return withoutRepeats([
    geoJsonToCoords(requestedPickupLocation),
    ...(scheduledPickupLocation ? [geoJsonToCoords(scheduledPickupLocation)] : []),
    ...(walk ? lineStringToCoords(walk) : []),
    ...((scheduledPickupRadius &&
      geoJsonPolygonToCoordList(circle(requestedPickupLocation, scheduledPickupRadius))) ||
      []),
  ])
}

export const getDropoffMarkerCoordinates = (ride: RideEnds): MapCoordinate[] =>
  [ride.requestedDropoffLocation, ride.scheduledDropoffLocation].flatMap((point) =>
    point ? [geoJsonToCoords(point)] : [],
  )

export const getAllCoordinates = (ride: RideEnds) => [
  ...getPickupMarkerCoordinates(ride),
  ...getDropoffMarkerCoordinates(ride),
]
