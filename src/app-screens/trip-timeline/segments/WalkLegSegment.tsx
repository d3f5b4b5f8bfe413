import type { WalkLeg } from '@/app-screens/plan-trip/rules/TimelineJourney'
import { Text } from '@/design-system/text/Text'
import { JourneyTimelineSegment } from '@/design-system/timeline/JourneyTimelineSegment'
import { st } from '@/locales'

type Props = { leg: WalkLeg; isFinalLeg: boolean }

export const WalkLegSegment = ({ leg, isFinalLeg }: Props) => (
  <JourneyTimelineSegment
    dot={{ type: 'icon', icon: 'walking' }}
    tailType={isFinalLeg ? 'none' : 'dotted'}
  >
    <Text variant="bodySmall">
      {st.components.journey.walkDuration({ walkMinutes: Math.round(leg.duration) })}
    </Text>
  </JourneyTimelineSegment>
)
