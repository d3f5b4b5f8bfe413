import type { TimelineJourney } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { truncateAddress } from '@/app-screens/booked-trips/rules/tripAddress'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { JourneyTimelineSegment } from '@/design-system/timeline/JourneyTimelineSegment'

type Props = { journey: TimelineJourney }

export const StartLocationSegment = ({ journey }: Props) => (
  <JourneyTimelineSegment
    dot={{ type: 'icon', icon: 'circle' }}
    color={ThemeColors.accentBluePrimary}
    tailType="dotted"
    title={journey.requestedStartLocationName || truncateAddress(journey.requestedStartAddress)}
    subtitle={journey.requestedStartAddress}
    timestamp={journey.scheduledStartTs}
  />
)

export const EndLocationSegment = ({ journey }: Props) => (
  <JourneyTimelineSegment
    dot={{ type: 'icon', icon: 'stop' }}
    color={ThemeColors.accentRedPrimary}
    title={journey.requestedEndLocationName || truncateAddress(journey.requestedEndAddress)}
    subtitle={journey.requestedEndAddress}
    timestamp={journey.scheduledEndTs}
  />
)
