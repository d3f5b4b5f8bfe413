/*
 * Draws a booked trip: service areas first, then the live vehicle, the legs and the pickup labels.
 * The trip is searched for the leg that is the rider's active ride, and that one find decides both
 * whether the vehicle is mounted and whether polling starts. Polling fills the shared polyline
 * store, from which LiveVehicle reads the latest location and the legs read the vehicle's routes.
 * A trip without the active ride is still drawn, but nothing is polled from here and no vehicle
 * appears.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useMemo } from 'react'

import { LegMode } from '@quillon/api-client/vocabulary/journey'

import type {
  OnDemandLeg,
  TimelineJourney,
  TimelineLeg,
} from '@/app-screens/booked-trips/rules/TimelineJourney'
import { RequestStore } from '@/app-screens/booked-trips/stores/RequestStore'

import { JourneyLegsMap } from './JourneyLegsMap'
import { buildSimpleJourneyRoute } from './journeyRoute'
import { PickupLabels } from './PickupLabels'
import { VehicleMarker } from './VehicleMarker'
import { useLayoutMap } from '../../layout/useLayoutMap'
import { useRequestPolylineStore } from '../../live-vehicle/useRequestPolylineStore'
import { REQUEST_STATUS_TO_SHOW_VL } from '../../live-vehicle/vehicleDisplay'
import { MapServiceAreas } from '../../service-areas/MapServiceAreas'
import { LayerBoundary } from '../LayerBoundary'

export type JourneyMapProps = {
  selectedJourney?: TimelineJourney | null
  showDetailedDriverPolyline?: boolean
  /**
   * Has an effect only while one of the legs is the active ride in a status that shows the
   * vehicle.
   */
  shouldFetchVehicleLocation?: boolean
  isRequestProcessing?: boolean
  /**
   * True when left out, unlike in JourneyLegsMap, where a missing value means false.
   */
  showEntireFixedRoutePolyline?: boolean
  /** Called whenever the vehicle's marker has arrived where the vehicle was last seen. */
  onVehicleAnimationEnd?: () => void
}

/** The vehicle that is followed is that of the rider's active ride, which may be another leg or trip. */
const isActiveRide = (leg: TimelineLeg): leg is OnDemandLeg =>
  leg.mode === LegMode.OnDemand &&
  REQUEST_STATUS_TO_SHOW_VL.includes(leg.status) &&
  leg.estimateId === RequestStore.activeRequest?.estimateId

/** A booked trip with its live vehicle. */
export const JourneyMap = observer(function JourneyMap({
  selectedJourney,
  showDetailedDriverPolyline = false,
  shouldFetchVehicleLocation = false,
  isRequestProcessing,
  showEntireFixedRoutePolyline = true,
  onVehicleAnimationEnd,
}: JourneyMapProps) {
  const mapController = useLayoutMap()
  const store = useRequestPolylineStore()
  const ride = selectedJourney?.legs.find(isActiveRide)
  // Undefined status makes the effect below start nothing. The marker hangs on ride alone, so that
  // without shouldFetchVehicleLocation a location that the store already holds is still drawn.
  // Whatever startPollingWhenPossible returns becomes the effect's cleanup, which React runs
  // before the next start and on unmount.
  const status = shouldFetchVehicleLocation ? ride?.status : undefined

  // Another status or ride begins with the vehicle's new route.
  useEffect(
    () => status && store.startPollingWhenPossible(mapController, !showDetailedDriverPolyline),
    [status, ride?.estimateId, store, mapController, showDetailedDriverPolyline],
  )

  return (
    <>
      <LayerBoundary name="service areas">
        <MapServiceAreas />
      </LayerBoundary>
      {ride && (
        <LayerBoundary name="vehicle">
          <LiveVehicle onVehicleAnimationEnd={onVehicleAnimationEnd} />
        </LayerBoundary>
      )}
      {selectedJourney && (
        <>
          <Legs
            {...{
              selectedJourney,
              showDetailedDriverPolyline,
              isRequestProcessing,
              showEntireFixedRoutePolyline,
            }}
          />
          <PickupLabels legs={selectedJourney.legs} />
        </>
      )}
    </>
  )
})

function Legs(
  props: Omit<Parameters<typeof JourneyLegsMap>[0], 'simpleJourneyRoute'> & {
    selectedJourney: TimelineJourney
  },
) {
  const { selectedJourney } = props
  // This hook needs a journey, which is why it sits in a component that is mounted only when there
  // is one. The route is built again only for another journey object, which spares decoding the
  // walks on every render.
  const route = useMemo(() => buildSimpleJourneyRoute(selectedJourney), [selectedJourney])
  return <JourneyLegsMap {...props} simpleJourneyRoute={route} />
}

/** Apart, so that only the vehicle is drawn again wherever it drives. */
const LiveVehicle = observer(function LiveVehicle({
  onVehicleAnimationEnd,
}: Pick<JourneyMapProps, 'onVehicleAnimationEnd'>) {
  const store = useRequestPolylineStore()
  return (
    <VehicleMarker
      vehicleLocation={store.lastVehicleLocation}
      style={{ zIndex: 2 }}
      onVehicleAnimationEnd={() => {
        // The location is read when the animation ends, not when the marker was drawn. The store
        // hears of it before the caller does, so that a callback finds the store already told.
        store.handleVehicleAnimationEnd(store.lastVehicleLocation)
        onVehicleAnimationEnd?.()
      }}
    />
  )
})
