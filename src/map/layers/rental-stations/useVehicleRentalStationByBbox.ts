import { keepPreviousData, useQuery, type UseQueryOptions } from '@tanstack/react-query'
import { useIsFocused } from 'expo-router'

import type { MinimalGtfsVehicleRentalStation } from '@quillon/gtfs-client/records'
import { Resources } from '@quillon/gtfs-client/vocabulary/resources'

import { GtfsClientBuilder } from '@/app-core/clients/GtfsClientBuilder'
import { StaleTime } from '@/app-core/queries/StaleTime'
import { untilAnswered } from '@/app-core/queries/untilAnswered'
import type { MapRegion } from '@/device/map-view/types'

import { MAP_STOP_MARKERS_MIN_VISIBLE_ZOOM } from '../../camera/mapConstants'
import { getZoomLevel } from '../../camera/regions'

type Query = {
  region: MapRegion
  /** Null asks whatever the map shows. */
  minAllowedZoomLevel?: number | null
}
type Options = Omit<
  UseQueryOptions<MinimalGtfsVehicleRentalStation[]>,
  'queryKey' | 'queryFn' | 'enabled'
> & { enabled?: boolean }

/** The rental stations of an area, asked for anew every minute while the rider looks at them. */
export function useVehicleRentalStationByBbox(
  { region, minAllowedZoomLevel = MAP_STOP_MARKERS_MIN_VISIBLE_ZOOM }: Query,
  { enabled = true, ...options }: Options = {},
) {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region
  const isAllowed =
    minAllowedZoomLevel === null || getZoomLevel(latitudeDelta) >= minAllowedZoomLevel
  const isFocused = useIsFocused()
  const isWanted = enabled && isAllowed && isFocused

  return useQuery({
    queryKey: [
      Resources.VehicleRentalStation,
      latitude,
      longitude,
      latitudeDelta,
      longitudeDelta,
      minAllowedZoomLevel,
    ],
    async queryFn() {
      const client = GtfsClientBuilder.build()
      const { data } = await client.vehicleRentalStation.getStationsByArea({
        searchAreaLatitude: latitude,
        searchAreaLatitudeDelta: latitudeDelta,
        searchAreaLongitude: longitude,
        searchAreaLongitudeDelta: longitudeDelta,
      })
      return data
    },
    enabled: isWanted,
    subscribed: isWanted,
    ...untilAnswered(StaleTime.ONE_MINUTE),
    refetchOnWindowFocus: true,
    staleTime: StaleTime.ONE_MINUTE,
    gcTime: StaleTime.ONE_MINUTE,
    placeholderData: isAllowed ? keepPreviousData : undefined,
    ...options,
  })
}
