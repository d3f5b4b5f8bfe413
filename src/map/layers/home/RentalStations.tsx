/*
 * Draws the shared-vehicle stations of the visible area, for riders whose feature flag allows it.
 * The region feeds the query, its answer becomes one marker per station, and the pin decides which
 * of them is drawn as selected. A press goes back through onSelect, and the pin that may follow
 * from it changes the marker.
 */
import { compareStructural } from 'mobx'
import { memo } from 'react'

import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'
import { buildPoint } from '@quillon/geometry/geoJson'
import type { MinimalGtfsVehicleRentalStation } from '@quillon/gtfs-client/records'

import { useObserverSelector } from '@/app-core/observing/useObserverSelector'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

import type { SelectPoint } from './HomeLayers'
import { useMapRegion } from '../../layout/useMapRegion'
import { MapMarker } from '../../markers/MapMarker'
import { MarkerTypes } from '../../markers/MarkerTypes'
import { useMapPinContext } from '../../pin/MapPinProvider'
import { useVehicleRentalStationByBbox } from '../rental-stations/useVehicleRentalStationByBbox'

/** Where bicycles, scooters and cars are shared. */
export function RentalStations({ onSelect }: { onSelect: SelectPoint }) {
  const { region } = useMapRegion()
  const { mapPin } = useMapPinContext()
  // Read through an observer, so that the layer follows the flag when it changes.
  const isEnabled = useObserverSelector(() =>
    AuthenticatorHelper.hasFeatureFlag(FeatureFlag.EnableGBFSTripPlanning),
  )
  const { data: stations } = useVehicleRentalStationByBbox({ region }, { enabled: isEnabled })

  // Until there is an answer, stations is undefined and nothing is drawn.
  return stations?.map((station) => (
    <StationMarker
      key={station.id}
      station={station}
      isSelected={mapPin?.type === 'station' && mapPin.objectId === station.id}
      onSelect={onSelect}
    />
  ))
}

type Props = {
  station: MinimalGtfsVehicleRentalStation
  isSelected: boolean
  onSelect: SelectPoint
}

/** Each area's answer brings records of its own, also for the stations that are drawn already. */
const StationMarker = memo(function StationMarker({ station, isSelected, onSelect }: Props) {
  // Props are compared by content, so a new record with equal values doesn't redraw the marker.
  const { id, latitude, longitude } = station
  // Pressing the selected station ends the selection; pressing another selects it with its id.
  return (
    <MapMarker
      location={buildPoint(longitude, latitude)}
      markerType={
        isSelected ? MarkerTypes.VehicleRentalStationPin : MarkerTypes.VehicleRentalStation
      }
      onPress={() =>
        isSelected ? onSelect() : onSelect({ coordinates: [latitude, longitude], stationId: id })
      }
    />
  )
}, compareStructural)
