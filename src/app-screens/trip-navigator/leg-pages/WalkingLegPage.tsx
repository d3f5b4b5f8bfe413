import { isFixedLeg, isOnDemandLeg } from '@/app-screens/booked-trips/rules/legKinds'
import type { TimelineLeg, WalkLeg } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

import { LegHeading, LegRow } from './LegRow'
import { FixedLegDepartureInfo } from '../departure/FixedLegDepartureInfo'
import { OnDemandLegDepartureInfo } from '../departure/OnDemandLegDepartureInfo'

type Props = {
  leg: WalkLeg
  nextLeg?: TimelineLeg
  /** Of the whole trip. */
  destination: string
  isFocused?: boolean
}

/** Where the next vehicle is boarded. */
function getBoardingPlace(leg: TimelineLeg | undefined): string | undefined {
  if (isOnDemandLeg(leg)) return (leg.scheduledPickupAddress ?? leg.requestedPickupAddress).trim()
  return isFixedLeg(leg) ? leg.steps?.[0]?.name : undefined
}

/** A walk, and whether the rider is in time for what comes after it. */
export function WalkingLegPage({ leg, nextLeg, destination, isFocused = false }: Props) {
  const { walkMin, toStop } = st.screens.journey.journeyNavigator
  return (
    <LegRow icon={<GlyphIconWrapper icon="walking" size={32} />}>
      <LegHeading autoFocus={isFocused}>{walkMin({ minutes: leg.duration })}</LegHeading>
      <Text variant="bodyMedium">
        {toStop({ stopName: getBoardingPlace(nextLeg) || destination })}
      </Text>
      {isOnDemandLeg(nextLeg) && <OnDemandLegDepartureInfo leg={nextLeg} />}
      {isFixedLeg(nextLeg) && nextLeg.mode !== 'bicycle' && (
        <FixedLegDepartureInfo leg={nextLeg} showIcon />
      )}
    </LegRow>
  )
}
