import { router } from 'expo-router'
import { useEffect } from 'react'

import { Time } from '@quillon/time/Time'

import { routeTo } from '@/app-core/routing/navigation'
import { TripType } from '@/app-core/routing/tripVocabulary'
import { noteSession } from '@/app-core/session/noteSession'
import { isUnconfirmed } from '@/app-screens/booked-trips/rules/shouldUseValidationScreen'
import { JourneyStore } from '@/app-screens/booked-trips/stores/JourneyStore'
import { RequestStore } from '@/app-screens/booked-trips/stores/RequestStore'

import { findTripToOpen } from './findTripToOpen'

/** Whoever was signed in when the app started gets to see the trip that is due. */
export function useActiveTripsNavigation(isUserInitiallyAuthenticated: boolean) {
  useEffect(() => {
    if (isUserInitiallyAuthenticated) void openActiveTrip()
  }, [isUserInitiallyAuthenticated])
}

async function openActiveTrip() {
  const isSameSession = noteSession()
  await JourneyStore.refreshJourneyData()
  if (!isSameSession()) return
  const unconfirmed = [...RequestStore.requestMap.values()].find(isUnconfirmed)
  const trips = { request: RequestStore.activeRequest, journey: JourneyStore.activeJourney }
  const params = unconfirmed
    ? { type: TripType.Request, id: unconfirmed.id }
    : findTripToOpen(trips, Time.getNowTs())
  // Whoever has opened something else by now isn't interrupted.
  if (params && !router.canGoBack()) routeTo('TripNavigator', { params })
}
