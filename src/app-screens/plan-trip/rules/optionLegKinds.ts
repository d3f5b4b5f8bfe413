import { JourneyOptionLegMode, PickupDropoffType } from '@quillon/api-client/vocabulary/journey'

import type { OptionLeg } from './TripOptionRecord'

type Kind = Pick<OptionLeg, 'mode'>

export const isWalk = ({ mode }: Kind) => mode === JourneyOptionLegMode.Walk

export const isOnDemand = ({ mode }: Kind) => mode === JourneyOptionLegMode.OnDemand

export const isBookedByPhone = ({
  pickupType,
  dropoffType,
}: Partial<Pick<OptionLeg, 'pickupType' | 'dropoffType'>>) =>
  [pickupType, dropoffType].includes(PickupDropoffType.CallAgency)

/** Some lines come only to those who have called. */
export const shouldCallToBookFixedRouteLeg = (leg: OptionLeg) =>
  !isOnDemand(leg) && isBookedByPhone(leg)
