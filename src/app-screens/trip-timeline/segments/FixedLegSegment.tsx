import { RequestStatus } from '@quillon/domain-logic/request'
import { Time } from '@quillon/time/Time'

import { secondsToMinutes } from '@/app-core/time/durations'
import { formatTimeAccordingToOrg } from '@/app-core/time/organizationTime'
import { useTicks } from '@/app-core/time/useTicks'
import type { FixedLeg } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { truncateAddress } from '@/app-screens/booked-trips/rules/tripAddress'
import { getModeIcon } from '@/app-screens/plan-trip/rules/journeyModes'
import {
  getRealtimeTimestampStatus,
  getRoundedDiffInSeconds,
  isFixedLegDeparted,
  isFixedLegScheduled,
  REALTIME_UPDATE_INTERVAL,
  realtimeColorMap,
} from '@/design-system/realtime/realtimeStatus'
import { RealtimeTimestampUpdate } from '@/design-system/realtime/RealtimeTimestampUpdate'
import { getRouteColor } from '@/design-system/realtime/routeColors'
import { TimestampRealtimeTripView } from '@/design-system/realtime/TimestampRealtimeViews'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { DepartureInfo } from '@/design-system/timeline/DepartureInfo'
import { JourneyTimelineSegment } from '@/design-system/timeline/JourneyTimelineSegment'
import { SegmentHeader } from '@/design-system/timeline/SegmentHeader'
import { st } from '@/locales'

import { CallToBook } from './CallToBook'
import { useIsEndLeftOut, useStopUpdate } from './useStopUpdate'
import { OnDemandStatusBadge } from '../on-demand/OnDemandStatusBadge'

const texts = st.components.journey

type Props = { leg: FixedLeg; isFinalLeg: boolean }

/** A bus, train, tram or bicycle, with its delay while that is known. */
export function FixedLegSegment({ leg, isFinalLeg }: Props) {
  useTicks(REALTIME_UPDATE_INTERVAL)
  const { startTs = 0, endTs = 0, steps = [], nextDepartures = [] } = leg
  const { pickupAddress = '', dropoffAddress = '' } = leg
  const departureStop = steps[0]
  const arrivalStop = steps.at(-1)
  const { delay: departureDelay, isCancelled } = useStopUpdate(leg, departureStop?.gtfsId)
  const { delay: arrivalDelay } = useStopUpdate(leg, arrivalStop?.gtfsId, endTs)
  const isEndLeftOut = useIsEndLeftOut(leg)

  const nowTs = Time.getNowTs()
  const departureTs = startTs + departureDelay
  const isScheduled = isFixedLegScheduled(startTs, nowTs)
  const isLive = !isCancelled && !isFixedLegDeparted(departureTs, nowTs) && !isScheduled
  // The line's next vehicle may be another one, for which the rider would come too late.
  const ownDepartures = nextDepartures.filter(({ ts }) => ts === startTs)
  const status = getRealtimeTimestampStatus(getRoundedDiffInSeconds(startTs, departureDelay))
  const color = getRouteColor(leg.routeColor)

  const numberOfStops = steps.length - 1
  const minutes = secondsToMinutes(endTs - startTs)
  const previousStop = steps.length > 2 ? steps.at(-2)?.name : undefined

  return (
    <>
      <JourneyTimelineSegment
        dot={{ type: 'icon', icon: getModeIcon(leg.mode) }}
        color={color}
        tailType="solid"
        header={
          <SegmentHeader
            tagText={leg.routeShortName || leg.routeLongName}
            tagColor={color}
            tagTextColor={leg.routeTextColor}
            headsign={leg.headsign}
          />
        }
        title={departureStop?.name || truncateAddress(pickupAddress)}
        subtitle={pickupAddress}
        timestamp={departureTs}
        customTimestampView={
          isLive ? (
            <TimestampRealtimeTripView
              time={formatTimeAccordingToOrg({ value: departureTs })}
              color={ThemeColors[realtimeColorMap[status]]}
            />
          ) : undefined
        }
      >
        {isCancelled ? (
          <OnDemandStatusBadge status={RequestStatus.Cancelled} />
        ) : (
          <>
            {!isFixedLegDeparted(departureTs, nowTs) && <CallToBook leg={leg} />}
            {isScheduled && <DepartureInfo nextDepartures={ownDepartures} />}
            {isLive && (
              <RealtimeTimestampUpdate scheduledPickupTimestamp={startTs} delay={departureDelay} />
            )}
          </>
        )}
      </JourneyTimelineSegment>
      <JourneyTimelineSegment
        dot={{ type: 'inlineStop' }}
        color={color}
        tailType="solid"
        tailContinuous
        subtitle={
          numberOfStops > 1
            ? texts.numberOfStopsDescription({ numberOfStops, minutes })
            : texts.nonstopDescription({ minutes })
        }
      />
      <JourneyTimelineSegment
        dot={{ type: 'stop' }}
        color={color}
        tailType={isFinalLeg ? 'none' : 'dotted'}
        tailContinuous
        title={arrivalStop?.name || truncateAddress(dropoffAddress)}
        subtitle={
          previousStop ? texts.previousStopDescription({ stopName: previousStop }) : dropoffAddress
        }
        timestamp={endTs + arrivalDelay}
      >
        {isEndLeftOut && <OnDemandStatusBadge status={RequestStatus.Cancelled} />}
      </JourneyTimelineSegment>
    </>
  )
}
