import { StyleSheet } from 'react-native'

import { NoteType } from '@/app-core/routing/tripVocabulary'
import {
  formatTimeAccordingToOrg,
  formatTimeRangeAccordingToOrg,
} from '@/app-core/time/organizationTime'
import type { OnDemandLeg } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { extractAddressTail, truncateAddress } from '@/app-screens/booked-trips/rules/tripAddress'
import { TimestampRealtimeTripView } from '@/design-system/realtime/TimestampRealtimeViews'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { ExpandableText } from '@/design-system/timeline/ExpandableText'
import { InfoCard } from '@/design-system/timeline/InfoCard'
import { JourneyTimelineSegment } from '@/design-system/timeline/JourneyTimelineSegment'
import { SegmentHeader } from '@/design-system/timeline/SegmentHeader'
import { st } from '@/locales'

import type { OnDemandSegmentProps } from './OnDemandSegmentProps'
import { PlaceDetails } from './PlaceDetails'
import { RideDetails } from './RideDetails'
import type { RideSettings, RideView } from '../rules/getRideView'

type Props = OnDemandSegmentProps & {
  leg: OnDemandLeg
  service: RideSettings | undefined
  view: RideView
}

/** Where and when the vehicle comes, and everything about the ride itself. */
export function PickupRow({ leg, service, view, onNoteActionPress, hideBadges }: Props) {
  const { pickupTs, pickupWindow } = view
  const { name, externalName, photoUrl } = leg.serviceBrand
  const address = leg.scheduledPickupAddress ?? leg.requestedPickupAddress
  const { title, details } = st.components.journey.pendingInfoCard
  return (
    <JourneyTimelineSegment
      dot={photoUrl ? { type: 'image', imageUrl: photoUrl } : { type: 'icon', icon: 'car-side' }}
      color={ThemeColors.contentSecondary}
      tailType="solid"
      header={
        <>
          <SegmentHeader tagText={externalName || name} />
          {service?.description ? (
            <ExpandableText variant="bodySmall" color="contentSecondary" style={styles.description}>
              {service.description}
            </ExpandableText>
          ) : null}
        </>
      }
      title={truncateAddress(address)}
      subtitle={extractAddressTail(address)}
      timestamp={view.showsPickupTime ? pickupTs : undefined}
      customTimestampView={
        view.isOngoing ? (
          <TimestampRealtimeTripView
            time={formatTimeAccordingToOrg({ value: pickupTs })}
            color={ThemeColors.positivePrimary}
          />
        ) : undefined
      }
    >
      <PlaceDetails
        type={NoteType.Pickup}
        stopDescription={leg.scheduledPickupStopDescription}
        notes={leg.pickupNotes}
        onNoteActionPress={onNoteActionPress}
      />
      {view.isPendingWindow && pickupWindow ? (
        <InfoCard
          icon="clock"
          title={title(formatTimeRangeAccordingToOrg(pickupWindow))}
          details={view.showsPickupTime ? undefined : details()}
        />
      ) : null}
      <RideDetails leg={leg} service={service} view={view} hideBadges={hideBadges} />
    </JourneyTimelineSegment>
  )
}

const styles = StyleSheet.create({ description: { flex: 1 } })
