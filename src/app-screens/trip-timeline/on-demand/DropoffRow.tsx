import { NoteType } from '@/app-core/routing/tripVocabulary'
import type { OnDemandLeg } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { extractAddressTail, truncateAddress } from '@/app-screens/booked-trips/rules/tripAddress'
import { JourneyTimelineSegment } from '@/design-system/timeline/JourneyTimelineSegment'
import { ServiceTimeWindowRow } from '@/design-system/timeline/ServiceTimeWindowRow'
import { st } from '@/locales'

import type { OnDemandSegmentProps } from './OnDemandSegmentProps'
import { PlaceDetails } from './PlaceDetails'
import type { RideView } from '../rules/getRideView'

type Props = OnDemandSegmentProps & { leg: OnDemandLeg; isFinalLeg: boolean; view: RideView }

export function DropoffRow({ leg, isFinalLeg, view, onNoteActionPress }: Props) {
  const address = leg.scheduledDropoffAddress ?? leg.requestedDropoffAddress
  return (
    <JourneyTimelineSegment
      dot={{ type: 'stop' }}
      tailType={isFinalLeg ? 'none' : 'dotted'}
      tailContinuous
      title={truncateAddress(address)}
      subtitle={extractAddressTail(address)}
      timestamp={view.isPendingWindow ? undefined : view.dropoffTs}
    >
      <PlaceDetails
        type={NoteType.Dropoff}
        stopDescription={leg.scheduledDropoffStopDescription}
        notes={leg.dropoffNotes}
        onNoteActionPress={onNoteActionPress}
      />
      {view.showsWindows && view.dropoffWindow ? (
        <ServiceTimeWindowRow
          window={view.dropoffWindow}
          translation={st.components.journey.dropoffWindow}
        />
      ) : null}
    </JourneyTimelineSegment>
  )
}
