import { Time } from '@quillon/time/Time'
import { MINUTE } from '@quillon/time/units'

import { useTicks } from '@/app-core/time/useTicks'
import type { OnDemandLeg } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'
import { VEHICLE_DISPLAY_THRESHOLD_MINUTES } from '@/map/live-vehicle/vehicleDisplay'

import { LegHeading, LegRow } from '../leg-pages/LegRow'
import { formatCountdownTime } from '../rules/formatCountdownTime'
import { OnDemandLegHelper } from '../rules/OnDemandLegHelper'
import { LegIcon } from '../view/LegIcon'

/** A ride for which a vehicle is still looked for. */
export function OnDemandWaitTimer({ leg }: { leg: OnDemandLeg }) {
  useTicks(1000)
  const { title, subTitle } = OnDemandLegHelper.getOnDemandRideStatus(leg)
  const seconds = Math.max(0, leg.matchCutoffTs - Time.getNowTs())
  const isSoon = seconds <= VEHICLE_DISPLAY_THRESHOLD_MINUTES * MINUTE
  const timer = formatCountdownTime(seconds)
  return (
    <LegRow icon={<LegIcon leg={leg} size={48} rounded />}>
      <LegHeading>{title}</LegHeading>
      {subTitle ? (
        <Text variant="bodyMedium">
          {isSoon ? st.request.processingWait.findingARide({ timer }) : subTitle}
        </Text>
      ) : null}
    </LegRow>
  )
}
