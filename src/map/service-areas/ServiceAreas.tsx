/*
 * Draws the zones of the services as polygons in one look. Zones and the areas valid for the
 * search are observed in their stores. A feature flag decides between the display zones and the
 * service zones, and the chosen ones pass through getZones, which may merge them, before they are
 * drawn.
 */
import { useMemo } from 'react'

import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

import { useObserverSelector } from '@/app-core/observing/useObserverSelector'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'
import { SearchScreenStore, type ValidArea } from '@/app-screens/search/stores/SearchScreenStore'
import { applyOpacity } from '@/design-system/theme/applyOpacity'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { getZones, type DrawnZone } from './getZones'
import { Polygon } from './Polygon'

export type ServiceAreasProps = {
  /** Draws only these. The present search has a say unless this is given. */
  validAreaList?: readonly ValidArea[]
}

const strokeColor = ThemeColors.accentBluePrimary
const fillColor = applyOpacity(strokeColor, 0.05)

export function ServiceAreas({ validAreaList }: ServiceAreasProps) {
  const searched = useObserverSelector(() => SearchScreenStore.validAreaList)
  const serviceZones = useObserverSelector(() => ServiceStore.zonesMap)
  const displayZones = useObserverSelector(() => ServiceStore.displayZonesMap)
  // Only null or undefined falls back to the search. An empty list from the caller still replaces
  // it, and then restricts nothing.
  const validAreas = validAreaList ?? searched

  const zones = useMemo(() => {
    // Display zones are taken whole; the valid areas narrow down service zones only.
    const chosen = AuthenticatorHelper.hasFeatureFlag(FeatureFlag.DisplayZonesOnRider)
      ? [...displayZones].map(([id, { area }]) => ({ id, area }))
      : pickValidZones(serviceZones, validAreas)
    return getZones(chosen)
  }, [serviceZones, displayZones, validAreas])

  return <Polygon zones={zones} strokeWidth={3} strokeColor={strokeColor} fillColor={fillColor} />
}

function pickValidZones(
  zones: typeof ServiceStore.zonesMap,
  validAreas: readonly ValidArea[] | null,
): DrawnZone[] {
  // No list, or an empty one, lets every zone through. Otherwise the area and the service must
  // both match the same entry.
  const isValid = (id: string, serviceId?: string) =>
    !validAreas?.length ||
    validAreas.some((valid) => valid.areaId === id && valid.serviceId === serviceId)
  // An empty array adds nothing to the result, so zones without an area vanish here too.
  return [...zones].flatMap(([id, { area, serviceId }]) =>
    area && isValid(id, serviceId) ? { id, area } : [],
  )
}
