import { View, type StyleProp, type ViewStyle } from 'react-native'

import { LegMode } from '@quillon/api-client/vocabulary/journey'

import type { TimelineJourney, TimelineLeg } from '@/app-screens/booked-trips/rules/TimelineJourney'

import { OnDemandLegSegment } from './on-demand/OnDemandLegSegment'
import type { OnDemandSegmentProps } from './on-demand/OnDemandSegmentProps'
import { FixedLegSegment } from './segments/FixedLegSegment'
import { EndLocationSegment, StartLocationSegment } from './segments/PlaceSegments'
import { WalkLegSegment } from './segments/WalkLegSegment'

type Props = {
  journey: TimelineJourney
  onDemandProps?: OnDemandSegmentProps
  style?: StyleProp<ViewStyle>
}

/** A trip from top to bottom. Rides name their own ends, so only walks get rows for theirs. */
export function JourneyTimeline({ journey, onDemandProps, style }: Props) {
  const { legs } = journey
  const startsWithWalk = legs[0]?.mode === LegMode.Walk
  const endsWithWalk = legs.at(-1)?.mode === LegMode.Walk
  const rides = legs.filter(({ mode }) => mode === LegMode.OnDemand)
  return (
    <View testID="timeline" style={style}>
      {startsWithWalk && <StartLocationSegment journey={journey} />}
      {legs.map((leg, index) => (
        <LegSegment
          key={index}
          leg={leg}
          isFinalLeg={!endsWithWalk && index === legs.length - 1}
          isFirstRide={leg === rides[0]}
          isLastRide={leg === rides.at(-1)}
          onDemandProps={onDemandProps}
        />
      ))}
      {endsWithWalk && <EndLocationSegment journey={journey} />}
    </View>
  )
}

type LegProps = Pick<Props, 'onDemandProps'> & {
  leg: TimelineLeg
  isFinalLeg: boolean
  isFirstRide: boolean
  isLastRide: boolean
}

function LegSegment({ leg, isFinalLeg, onDemandProps, ...place }: LegProps) {
  switch (leg.mode) {
    case LegMode.Walk:
      return <WalkLegSegment leg={leg} isFinalLeg={isFinalLeg} />
    case LegMode.OnDemand:
      return <OnDemandLegSegment {...onDemandProps} {...place} leg={leg} isFinalLeg={isFinalLeg} />
    default:
      return <FixedLegSegment leg={leg} isFinalLeg={isFinalLeg} />
  }
}
