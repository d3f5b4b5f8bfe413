import { timeFormat } from '@quillon/time/formats'
import { moment } from '@quillon/time/moment'
import { Time } from '@quillon/time/Time'
import { toMachineText } from '@quillon/time/toMachineText'

import { AnalyticsHelper } from '@/app-core/analytics/AnalyticsHelper'
import { EventName } from '@/app-core/analytics/EventName'
import { JourneyTypeMixpanel } from '@/app-core/analytics/eventProperties'
import type { PlanTripParams } from '@/app-core/routing/planTripParams'
import { TripIntentType } from '@/app-core/routing/tripVocabulary'

import { isOnDemand, isWalk } from './optionLegKinds'
import type { IdentifiedJourneyOption, ServiceEstimate, TripOptionRecord } from './TripOptionRecord'

type Times = Pick<PlanTripParams, 'pickupTs' | 'dropoffTs'>

/** Tells with which option riders go on. */
export const TripAnalyticsHelper = {
  trackTripOption(params: PlanTripParams, { estimate, journeyOption }: TripOptionRecord) {
    if (estimate) TripAnalyticsHelper.trackEstimate(params, estimate)
    else TripAnalyticsHelper.trackJourney(params, journeyOption)
  },

  trackEstimate({ pickupTs, dropoffTs }: Times, estimate: ServiceEstimate) {
    const { service, id, isDesiredWindow } = estimate
    if (!service) return
    AnalyticsHelper.track(
      EventName.SelectServiceConfirm,
      getSelectEstimateMixpanelProperties(
        pickupTs,
        dropoffTs,
        service.serviceName,
        service.serviceId,
        JourneyTypeMixpanel.Demand,
        id,
        isDesiredWindow,
      ),
    )
  },

  trackJourney({ pickupTs, dropoffTs }: Times, option: IdentifiedJourneyOption) {
    const ride = option.legs.find(({ estimate }) => estimate)
    AnalyticsHelper.track(
      EventName.SelectServiceConfirm,
      getSelectEstimateMixpanelProperties(
        pickupTs,
        dropoffTs,
        null,
        null,
        getJourneyType(option),
        ride?.estimate?.id ?? null,
        false,
      ),
    )
  },
}

function getJourneyType({ legs }: IdentifiedJourneyOption): JourneyTypeMixpanel {
  if (legs.some(isOnDemand)) return JourneyTypeMixpanel.Mixed
  return legs.every(isWalk) ? JourneyTypeMixpanel.WalkingOnly : JourneyTypeMixpanel.Fixed
}

export const getSelectEstimateMixpanelProperties = (
  pickupTs: number | null | undefined,
  dropoffTs: number | null | undefined,
  serviceName: string | null,
  serviceId: string | null,
  journeyType: JourneyTypeMixpanel,
  estimateId: string | null,
  isDesiredWindow: boolean | undefined,
) => ({
  serviceName,
  serviceId,
  journeyType,
  estimateId,
  isDesiredWindow,
  ...getTimePropertiesForMixpanel(pickupTs, dropoffTs),
})

/** On the device's own clock. */
function getTimePropertiesForMixpanel(pickupTs?: number | null, dropoffTs?: number | null) {
  const { LeaveAt, ArriveBy, LeaveNow } = TripIntentType
  const intentType = pickupTs ? LeaveAt : dropoffTs ? ArriveBy : LeaveNow
  const time = moment.unix(pickupTs || dropoffTs || Time.getNowTs())
  return { intentType, date: toMachineText(time), time: toMachineText(time, timeFormat) }
}
