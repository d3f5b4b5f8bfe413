import { router } from 'expo-router'

import { ListJourneyType } from '@quillon/api-client/vocabulary/journey'

import { routeTo } from '@/app-core/routing/navigation'
import { TripType } from '@/app-core/routing/tripVocabulary'
import { isTripRequest, type ListedTrip } from '@/app-screens/booked-trips/rules/tripTimes'

import { MyTripsListView } from './MyTripsListView'
import { useTripList } from './useTripList'
import { ScheduledTripHelper } from '../rules/ScheduledTripHelper'

type Props = { tab?: ListJourneyType; asModal?: boolean }

/** All trips of the rider: those ahead, or those behind. */
export function MyTripsListScreen({ tab = ListJourneyType.SCHEDULED, asModal = false }: Props) {
  const { trips, missing, loadMore } = useTripList(tab)

  const open = (trip: ListedTrip) =>
    routeTo('MyTrip', {
      params: {
        type: isTripRequest(trip) ? TripType.Request : TripType.Journey,
        id: trip.id,
        hasRelatedTrip: ScheduledTripHelper.hasRelatedTrip(trip, trips),
      },
    })

  return (
    <MyTripsListView
      asModal={asModal}
      listType={tab}
      onListTypeChange={(listType) => router.setParams({ tab: listType })}
      data={trips}
      missing={missing}
      onEndReached={loadMore}
      onItemPress={open}
    />
  )
}
