import { useEffect, useState } from 'react'

import { buildPoint } from '@quillon/geometry/geoJson'
import { settleWithin } from '@quillon/time/settleWithin'

import type { PlanTripParams } from '@/app-core/routing/planTripParams'
import { ReverseGeocoder } from '@/app-screens/search/queries/ReverseGeocoder'
import { useIsMounted } from '@/design-system/screen/useIsOpen'
import { st } from '@/locales'

import { PlanTripStore } from '../stores/PlanTripStore'

/** In milliseconds. The trip can do without the address. */
const patience = 5000

/**
 * A trip from where the rider is starts without an address. Writes it into the trip, and tells for how
 * long it is looked for.
 */
export function useUnnamedPickup({ pickupAddress, pickupLat, pickupLng }: PlanTripParams) {
  const isUnnamed = pickupAddress === st.screens.search.currentLocation()
  const [isLookedFor, setLookedFor] = useState(isUnnamed)
  const isOpen = useIsMounted()
  const [lookUp] = useState(() => async () => {
    const point = buildPoint(pickupLng, pickupLat)
    const place = await settleWithin(patience, () => ReverseGeocoder.reverseGeocode(point), null)
    if (!isOpen()) return
    if (place?.address) PlanTripStore.updateParams({ pickupAddress: place.address })
    setLookedFor(false)
  })
  useEffect(() => {
    if (isLookedFor) void lookUp()
  }, [isLookedFor, lookUp])
  return isLookedFor && isUnnamed
}
