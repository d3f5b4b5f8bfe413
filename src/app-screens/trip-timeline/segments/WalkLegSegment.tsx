import type { WalkLeg } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { Text } from '@/design-system/text/Text'
import { JourneyTimelineSegment } from '@/design-system/timeline/JourneyTimelineSegment'
import { st } from '@/locales'

const texts = st.components.journey

type Props = { leg: WalkLeg; isFinalLeg: boolean }

export function WalkLegSegment({ leg, isFinalLeg }: Props) {
  const minutes = Math.round(leg.duration)
  return (
    <JourneyTimelineSegment
      dot={{ type: 'icon', icon: 'walking' }}
      tailType={isFinalLeg ? 'none' : 'dotted'}
    >
      <Text
        variant="bodySmall"
        role="img"
        aria-label={texts.walkDurationAccessibilityLabel({ minutes })}
      >
        {texts.walkDuration({ walkMinutes: minutes })}
      </Text>
    </JourneyTimelineSegment>
  )
}
