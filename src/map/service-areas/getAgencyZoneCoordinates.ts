/*
 * Collects the zones' corners in one flat list, choosing between the two zone maps by the same
 * flag as the drawn areas, but without regard to a search.
 */
import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'
import type { MapCoordinate } from '@/device/map-view/types'

import { geoJsonPolygonToCoordList } from '../camera/conversions'

/** The corners of wherever the organisation's services go. */
export function getAgencyZoneCoordinates(): MapCoordinate[] {
  const zones = AuthenticatorHelper.hasFeatureFlag(FeatureFlag.DisplayZonesOnRider)
    ? ServiceStore.displayZonesMap
    : ServiceStore.zonesMap
  // A zone without an area adds no points, so the list can be empty.
  return [...zones.values()].flatMap(({ area }) => (area && geoJsonPolygonToCoordList(area)) ?? [])
}
