import { isOnDemandLeg, isWalkingLeg } from '@/app-screens/booked-trips/rules/legKinds'
import type { TimelineLeg } from '@/app-screens/booked-trips/rules/TimelineJourney'

import { FixedLegPage } from './FixedLegPage'
import { OnDemandLegPage } from './OnDemandLegPage'
import { WalkingLegPage } from './WalkingLegPage'

type Props = {
  leg: TimelineLeg
  nextLeg?: TimelineLeg
  destination: string
  isLegFocused: boolean
}

/** The page of a leg, by its kind. */
export function LegPageCoordinator({ leg, nextLeg, destination, isLegFocused }: Props) {
  if (isWalkingLeg(leg)) {
    return <WalkingLegPage {...{ leg, nextLeg, destination }} isFocused={isLegFocused} />
  }
  return isOnDemandLeg(leg) ? (
    <OnDemandLegPage leg={leg} isFocused={isLegFocused} />
  ) : (
    <FixedLegPage leg={leg} isFocused={isLegFocused} />
  )
}
