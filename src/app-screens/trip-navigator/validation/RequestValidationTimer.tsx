import { observer } from 'mobx-react-lite'

import type { Request } from '@quillon/api-client/records/request'
import { RequestCancelledBy } from '@quillon/api-client/vocabulary/cancellation'
import { RequestStatus } from '@quillon/domain-logic/request'

import type { TimelineLeg } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

import { FindingRideTimer } from './FindingRideTimer'
import { LegHeading, LegRow } from '../leg-pages/LegRow'
import { getCancellationMark, isCancelled } from '../rules/OnDemandLegHelper'
import { LegIcon } from '../view/LegIcon'

function getTitle(request: Request): string | undefined {
  const { cancelledByEngine, cancelledByDriver } = st.screens.journey.journeyNavigator
  if (isCancelled(request)) {
    return request.cancellationDetails?.cancelledBy === RequestCancelledBy.Engine
      ? cancelledByEngine()
      : cancelledByDriver()
  }
  if (request.status === RequestStatus.NoDriversAvailable) return st.request.noDriversAvailable()
  return request.status === RequestStatus.Processing ? st.request.processingText() : undefined
}

type Props = { request: Request; firstLeg: TimelineLeg }

/** How the search for a vehicle goes. */
export const RequestValidationTimer = observer(function RequestValidationTimer({
  request,
  firstLeg,
}: Props) {
  const title = getTitle(request)
  const mark = isCancelled(request) && getCancellationMark(request)
  return (
    <LegRow icon={<LegIcon leg={firstLeg} size={48} rounded />}>
      {title && <LegHeading aria-level={1}>{title}</LegHeading>}
      {mark && <Text variant="bodyMedium">{mark}</Text>}
      {request.status === RequestStatus.Processing && <FindingRideTimer />}
    </LegRow>
  )
})
