import { observer } from 'mobx-react-lite'

import { MINUTE_IN_MS } from '@/app-core/time/constants'
import { useTicks } from '@/app-core/time/useTicks'
import { getTravelDuration } from '@/app-screens/booked-trips/rules/legTimes'
import type { OnDemandLeg } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'
import { JourneyTimelineSegment } from '@/design-system/timeline/JourneyTimelineSegment'
import { st } from '@/locales'

import { DropoffRow } from './DropoffRow'
import type { OnDemandSegmentProps } from './OnDemandSegmentProps'
import { PickupRow } from './PickupRow'
import { getRideView, showAllOfRide } from '../rules/getRideView'

type Props = OnDemandSegmentProps & {
  leg: OnDemandLeg
  isFinalLeg: boolean
  isFirstRide: boolean
  isLastRide: boolean
}

/** A ride with one of the organisation's services: pickup, ride and drop-off. */
export const OnDemandLegSegment = observer(function OnDemandLegSegment({
  isFirstRide,
  isLastRide,
  onNoteActionPress,
  ...props
}: Props) {
  useTicks(MINUTE_IN_MS)
  const { servicesMap, update } = ServiceStore
  const areServicesMissing = !update.isAnswered && !update.isAwaited
  const service =
    servicesMap.get(props.leg.serviceId ?? '') ?? (areServicesMissing ? showAllOfRide : undefined)
  const view = getRideView(props.leg, service)
  const { pickupTs, dropoffTs, pickupWindow, dropoffWindow } = view
  // Notes are about the ends of the trip, not about the stops between its rides.
  return (
    <>
      <PickupRow
        {...props}
        service={service}
        view={view}
        onNoteActionPress={isFirstRide ? onNoteActionPress : undefined}
      />
      <JourneyTimelineSegment
        dot={{ type: 'inlineStop' }}
        tailType="solid"
        tailContinuous
        subtitle={st.components.journey.rideDuration({
          duration: getTravelDuration(pickupTs, dropoffTs, pickupWindow, dropoffWindow),
        })}
      />
      <DropoffRow
        {...props}
        view={view}
        onNoteActionPress={isLastRide ? onNoteActionPress : undefined}
      />
    </>
  )
})
