import type { JourneyLeg } from '@quillon/api-client/records/journeyLeg'
import { LegMode } from '@quillon/api-client/vocabulary/journey'
import type { Point } from '@quillon/geometry/geoJson'

import {
  EmptyPadding,
  ExtraPadding,
  getAllCoordinates,
  getDropoffMarkerCoordinates,
  getEdgePadding,
  getPickupMarkerCoordinates,
} from './framing'
import {
  doLocationsOverlap,
  getDropoffLocation,
  getPickupLocation,
  isSamePlace,
  showEndLocation,
  showPickupRadius,
} from './rideEnds'
import { getPolylineStrokeWidth } from '../lines/getPolylineStrokeWidth'
import { MarkerTypes } from '../markers/MarkerTypes'

/** Points that the label of a place needs around it. */
export const LOCATION_PILL_SAFE_AREA = 64

function getLegEnd(leg: JourneyLeg, markerType: MarkerTypes) {
  if (leg.mode === LegMode.Walk) return undefined
  if (leg.mode !== LegMode.OnDemand) {
    return markerType === MarkerTypes.StartMarker ? leg.pickupLocation : leg.dropoffLocation
  }
  return markerType === MarkerTypes.EndMarker
    ? (leg.scheduledDropoffLocation ?? leg.requestedDropoffLocation)
    : (leg.scheduledPickupLocation ?? leg.requestedPickupLocation)
}

/**
 * What all maps that show a ride agree on: where its ends are, and how much room it gets, under one
 * name. The app's own code imports the functions.
 */
export const MapMarkerHelper = {
  ExtraPadding,
  EmptyPadding,
  getEdgePadding,
  getPickupLocation,
  getDropoffLocation,
  showPickupRadius,
  showEndLocation,
  doLocationsOverlap,
  getAllCoordinates,
  getPickupMarkerCoordinates,
  getDropoffMarkerCoordinates,
  getPolylineStrokeWidth,

  /** Whether the vehicle of a leg stops where the marker stands. */
  doesLegOverlapLocation(location: Point, leg: JourneyLeg, markerType: MarkerTypes): boolean {
    const end = getLegEnd(leg, markerType)
    return Boolean(end && isSamePlace(location, end))
  },

  getPickupPillCenterOffSet: (length: number) => ({
    x: 0,
    y: -length * MapMarkerHelper.getYAxisValue(),
  }),

  getYAxisValue: () => 0.2,

  getStringDashArray: (lengths: readonly number[]) =>
    lengths.map((length) => ` ${length}`).join(''),
}
