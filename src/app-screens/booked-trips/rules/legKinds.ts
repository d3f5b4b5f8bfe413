import { LegMode } from '@quillon/api-client/vocabulary/journey'

import type { FixedLeg, OnDemandLeg, TimelineLeg, WalkLeg } from './TimelineJourney'

export const isOnDemandLeg = (leg: TimelineLeg | undefined): leg is OnDemandLeg =>
  leg?.mode === LegMode.OnDemand

export const isWalkingLeg = (leg: TimelineLeg | undefined): leg is WalkLeg =>
  leg?.mode === LegMode.Walk

/** By bus, train, tram or bicycle. */
export const isFixedLeg = (leg: TimelineLeg | undefined): leg is FixedLeg =>
  leg !== undefined && !isOnDemandLeg(leg) && !isWalkingLeg(leg)
