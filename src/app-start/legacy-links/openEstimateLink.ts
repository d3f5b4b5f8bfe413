import { RiderType } from '@quillon/domain-logic/rider'

import type { LegacyDeepLinkType, LegacyLinkParams } from '@/app-core/links/legacyLinks'
import { nameLinkedPlace } from '@/app-core/links/nameLinkedPlace'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { noteSession } from '@/app-core/session/noteSession'
import { routeToStartPlanTrip } from '@/app-screens/plan-trip/stores/routeToStartPlanTrip'

type EstimateParams = LegacyLinkParams<typeof LegacyDeepLinkType.Estimate>

/**
 * Starts planning the link's trip. Answers false for whoever isn't signed in: the link waits until
 * they are.
 */
export async function openEstimateLink(params: EstimateParams): Promise<boolean> {
  if (!AuthenticatorHelper.isAuthenticated()) return false
  const { numRiders = 0 } = params
  const isSameSession = noteSession()
  const addresses = await getAddresses(params)
  if (!isSameSession()) return false
  routeToStartPlanTrip({
    pickupLat: params.requestedPickupLatitude,
    pickupLng: params.requestedPickupLongitude,
    dropoffLat: params.requestedDropoffLatitude,
    dropoffLng: params.requestedDropoffLongitude,
    ...addresses,
    pickupTs: params.requestedPickupTs,
    dropoffTs: params.requestedDropoffTs,
    riders: numRiders > 0 ? [{ type: RiderType.Adult, count: numRiders }] : undefined,
  })
  return true
}

async function getAddresses({
  requestedPickupLatitude,
  requestedPickupLongitude,
  requestedDropoffLatitude,
  requestedDropoffLongitude,
}: EstimateParams) {
  if (
    !requestedPickupLatitude ||
    !requestedPickupLongitude ||
    !requestedDropoffLatitude ||
    !requestedDropoffLongitude
  ) {
    return {}
  }
  const [pickupAddress, dropoffAddress] = await Promise.all([
    nameLinkedPlace({ latitude: requestedPickupLatitude, longitude: requestedPickupLongitude }),
    nameLinkedPlace({ latitude: requestedDropoffLatitude, longitude: requestedDropoffLongitude }),
  ])
  return { pickupAddress, dropoffAddress }
}
