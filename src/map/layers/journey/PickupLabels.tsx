/*
 * Puts a label at the pickup stop of each ride whose pickup is still ahead, as long as the map is
 * zoomed in far enough.
 */
import { LegMode } from '@quillon/api-client/vocabulary/journey'
import { RequestStatus } from '@quillon/domain-logic/request'

import type { OnDemandLeg, TimelineLeg } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { shorten } from '@/design-system/text/shorten'
import { st } from '@/locales'

import { MapLabel } from './MapLabel'
import { useMapRegion } from '../../layout/useMapRegion'

/** Farther out a label would hide the trip. */
const minZoomLevel = 13
const maxLength = 75

/**
 * A ride needs a scheduled stop to be described, and loses its label once the vehicle is arriving
 * or the rider is on the way.
 */
const isPickupAhead = (leg: TimelineLeg): leg is OnDemandLeg =>
  leg.mode === LegMode.OnDemand &&
  Boolean(leg.scheduledPickupStopId) &&
  leg.status !== RequestStatus.Arriving &&
  leg.status !== RequestStatus.InProgress

/** Describes the stops at which rides will pick up. */
export function PickupLabels({ legs }: { legs: readonly TimelineLeg[] }) {
  const { zoomLevel } = useMapRegion()
  // Level 13 itself still shows the labels, 12.9 hides them all.
  if (zoomLevel < minZoomLevel) return null
  return legs
    .filter(isPickupAhead)
    .map((leg) => (
      <MapLabel
        key={leg.estimateId}
        location={leg.scheduledPickupLocation ?? leg.requestedPickupLocation}
        header={st.screens.v2.confirmOrigin.prompt()}
        subHeader={shorten(leg.scheduledPickupStopDescription ?? '', maxLength)}
        image={leg.serviceBrand.photoUrl}
      />
    ))
}
