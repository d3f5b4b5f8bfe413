import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'

import { routeTo } from '@/app-core/routing/navigation'
import type { PlanTripParams } from '@/app-core/routing/planTripParams'
import type { NoteType } from '@/app-core/routing/tripVocabulary'
import { fromJourneyOption } from '@/app-screens/booked-trips/rules/journeyTimeline'
import { fromEstimate } from '@/app-screens/booked-trips/rules/rideTimeline'
import { JourneyTimeline, TripAttributes } from '@/app-screens/trip-timeline'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import type { TripOptionRecord } from '../rules/TripOptionRecord'

type Props = {
  params?: PlanTripParams | null
} & Partial<Pick<TripOptionRecord, 'estimate' | 'journeyOption'>>

/** The chosen trip before it is booked, where notes for the driver can be added. */
export function TripTimelineView({ params, estimate, journeyOption }: Props) {
  const journey = useMemo(() => {
    if (estimate?.service) return fromEstimate(estimate, params ?? {}, estimate.service)
    return journeyOption && fromJourneyOption(journeyOption, params)
  }, [params, estimate, journeyOption])
  if (!journey) return null

  const openNotes = (type: NoteType) =>
    routeTo('PlanTripNotes', { params: { type, mixpanelScreenName: 'Plan Trip Confirm' } })
  return (
    <View style={styles.stack}>
      <JourneyTimeline journey={journey} onDemandProps={{ onNoteActionPress: openNotes }} />
      <View style={styles.line} />
      <TripAttributes journey={journey} />
    </View>
  )
}

const styles = StyleSheet.create({
  stack: { gap: 8 },
  line: { height: 1, backgroundColor: ThemeColors.borderPrimary },
})
