import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'
import { buildPolygon } from '@quillon/geometry/buildPolygon'
import { GeometryType, type Polygon } from '@quillon/geometry/geoJson'
import { unionAllowingMultiPolygon } from '@quillon/geometry/polygons'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

export type DrawnZone = { id: string; area: Polygon }

/** The zones as they are, or their common outlines for organisations that want these. */
export function getZones(zones: readonly DrawnZone[]): readonly DrawnZone[] {
  if (zones.length === 0 || !AuthenticatorHelper.hasFeatureFlag(FeatureFlag.MergeZonesOnRider)) {
    return zones
  }
  try {
    return mergeAreas(zones.map(({ area }) => area)).map((coordinates, index) => ({
      id: `mergedZones${index}`,
      area: buildPolygon(coordinates),
    }))
  } catch {
    // Shapes that can't be merged can still be drawn one by one.
    return zones
  }
}

function mergeAreas(areas: Polygon[]): Polygon['coordinates'][] {
  const merged = unionAllowingMultiPolygon(areas)
  if (!merged) return []
  return merged.type === GeometryType.Polygon ? [merged.coordinates] : merged.coordinates
}
