import { memo } from 'react'
import { StyleSheet, View } from 'react-native'

import { RequestStatus } from '@quillon/domain-logic/request'

import { routeTo } from '@/app-core/routing/navigation'
import { TripType, type BookedTripType } from '@/app-core/routing/tripVocabulary'
import {
  extractMixedIdValue,
  type TimelineJourney,
} from '@/app-screens/plan-trip/rules/TimelineJourney'
import { JourneyTimeline, TripAttributes, TripAttributeType } from '@/app-screens/trip-timeline'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { TripActions } from './TripActions'
import { TripMap } from './TripMap'
import { TripStatusBadge } from './TripStatusBadge'
import { findOnDemandLegs } from '../rules/tripState'

type Props = {
  journey: TimelineJourney
  /** Still ahead, or under way. */
  isScheduled: boolean
  tripType: BookedTripType
  tripId: string
  hasRelatedTrip: boolean
}

export const MyTripView = memo(function MyTripView({
  journey,
  isScheduled,
  tripType,
  tripId,
  hasRelatedTrip,
}: Props) {
  const rides = findOnDemandLegs(journey)
  const [ride] = rides
  const hasOneBadge = rides.length <= 1
  const requestId = tripType === TripType.Request && extractMixedIdValue(tripType, ride?.id)
  const isUnmatched =
    ride?.status === RequestStatus.Processing || ride?.status === RequestStatus.NoDriversAvailable

  const change = (attribute: TripAttributeType) => {
    if (!ride || !requestId) return
    routeTo(
      attribute === TripAttributeType.Riders
        ? 'EditTripRiderOptions'
        : 'EditTripAccessibilityOptions',
      { params: { requestId, serviceId: ride.serviceId ?? '' } },
    )
  }
  return (
    <View style={styles.page}>
      {hasOneBadge && <TripStatusBadge journey={journey} />}
      <TripMap
        journey={journey}
        isRequestProcessing={tripType === TripType.Request && isUnmatched}
        trip={isScheduled ? { type: tripType, id: tripId } : undefined}
      />
      <JourneyTimeline journey={journey} onDemandProps={{ hideBadges: hasOneBadge }} />
      <View style={styles.line} />
      <TripAttributes
        journey={journey}
        onChangePress={isScheduled && requestId ? change : undefined}
      />
      <TripActions
        journey={journey}
        type={tripType}
        id={tripId}
        hasRelatedTrip={hasRelatedTrip}
        canCancel={isScheduled && !rides.some(({ status }) => status === RequestStatus.InProgress)}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  page: { gap: 16, paddingHorizontal: 16 },
  line: { height: 1, backgroundColor: ThemeColors.borderPrimary },
})
