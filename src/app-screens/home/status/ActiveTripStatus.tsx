import { observer } from 'mobx-react-lite'

import type { MultimodalJourney } from '@quillon/api-client/records/journey'
import type { Request } from '@quillon/api-client/records/request'
import type { Vehicle } from '@quillon/api-client/records/vehicle'
import { RequestStatus } from '@quillon/domain-logic/request'

import { ApiStore } from '@/app-core/connectivity/ApiStore'
import { routeTo } from '@/app-core/routing/navigation'
import { MINUTE_IN_MS } from '@/app-core/time/constants'
import { useTicks } from '@/app-core/time/useTicks'
import { useGetVehicle } from '@/app-screens/booked-trips/queries/useGetVehicle'
import {
  getAcceptedStatusText,
  getInProgressStatusText,
} from '@/app-screens/booked-trips/rules/rideStatus'
import { truncateAddress } from '@/app-screens/booked-trips/rules/tripAddress'
import { st } from '@/locales'

import { ActiveStatusBar } from './ActiveStatusBar'

type Props = { activeRequest?: Request; activeJourney?: MultimodalJourney }

/** The rider's trip under way. A ride that is part of a journey is told of as that. */
export function ActiveTripStatus({ activeRequest, activeJourney }: Props) {
  const isPartOfJourney = activeJourney?.legs.some(
    (leg) => 'estimateId' in leg && leg.estimateId === activeRequest?.estimateId,
  )
  if (activeRequest && !isPartOfJourney) return <RequestStatusBar request={activeRequest} />
  return activeJourney ? <JourneyStatusBar id={activeJourney.id} /> : null
}

const JourneyStatusBar = observer(function JourneyStatusBar({ id }: { id: string }) {
  return (
    <ActiveStatusBar
      title={st.components.journey.currentTrip()}
      isDisabled={!ApiStore.connected}
      handleNavigateTrip={() => routeTo('TripNavigator', { params: { type: 'journey', id } })}
    />
  )
})

const RequestStatusBar = observer(function RequestStatusBar({ request }: { request: Request }) {
  const { id, status, vehicleId, serviceBrand } = request
  const isMessageTimeBased =
    status === RequestStatus.Accepted || status === RequestStatus.InProgress
  useTicks(MINUTE_IN_MS / 2, isMessageTimeBased)
  const vehicle = useGetVehicle(vehicleId).data
  return (
    <ActiveStatusBar
      title={getTitle(request)}
      subtitle={getSubtitle(request, vehicle)}
      image={serviceBrand?.photoUrl}
      isMessageTimeBased={isMessageTimeBased}
      isDisabled={!ApiStore.connected}
      handleNavigateTrip={() => routeTo('TripNavigator', { params: { type: 'request', id } })}
    />
  )
})

/** Unlike `getCurrentStatus`, the driver is arriving here until the rider is on board. */
function getTitle(request: Request) {
  const { driverArriving, loading, onYourWay } = st.components.requestCard
  switch (request.status) {
    case RequestStatus.Accepted:
      return getAcceptedStatusText(request)
    case RequestStatus.Arriving:
      return driverArriving()
    case RequestStatus.InProgress:
      return getInProgressStatusText(request)
    case RequestStatus.Processing:
    case RequestStatus.ServiceDisruption:
      return loading()
    default:
      return onYourWay()
  }
}

/** What to look for; on the way, where to. */
function getSubtitle({ status, scheduledDropoffAddress }: Request, vehicle?: Vehicle) {
  if (status === RequestStatus.InProgress && scheduledDropoffAddress) {
    return truncateAddress(scheduledDropoffAddress)
  }
  const { color, make, model } = vehicle ?? {}
  return color && make && model ? `${color} ${make} ${model}` : undefined
}
