import { observer } from 'mobx-react-lite'

import type { TimelineJourney } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { truncateAddress } from '@/app-screens/booked-trips/rules/tripAddress'
import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { JourneyTimelineSegment } from '@/design-system/timeline/JourneyTimelineSegment'

import { useDelayAtEnd } from './useStopUpdate'
import { getSetOutTs } from '../rules/getRideView'

type Props = { journey: TimelineJourney }

export const StartLocationSegment = observer(function StartLocationSegment({ journey }: Props) {
  return (
    <JourneyTimelineSegment
      dot={{ type: 'icon', icon: 'circle' }}
      color={ThemeColors.accentBluePrimary}
      tailType="dotted"
      title={journey.requestedStartLocationName || truncateAddress(journey.requestedStartAddress)}
      subtitle={journey.requestedStartAddress}
      timestamp={getSetOutTs(journey, ServiceStore.servicesMap)}
    />
  )
})

export const EndLocationSegment = ({ journey }: Props) => (
  <JourneyTimelineSegment
    dot={{ type: 'icon', icon: 'stop' }}
    color={ThemeColors.accentRedPrimary}
    title={journey.requestedEndLocationName || truncateAddress(journey.requestedEndAddress)}
    subtitle={journey.requestedEndAddress}
    timestamp={journey.scheduledEndTs + useDelayAtEnd(journey)}
  />
)
