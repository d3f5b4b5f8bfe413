import { useState, type ReactNode } from 'react'

import type { BookedTripType } from '@/app-core/routing/tripVocabulary'
import { isNotFound } from '@/app-screens/booked-trips/queries/useGetTrip'
import { EmptyView } from '@/design-system/states/EmptyView'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { st } from '@/locales'

import { useTripQuery } from '../queries/useTrip'

type Props = { type: BookedTripType; id: string; placeholder?: ReactNode }

/** What stands where a trip will be: it loads, it can't be loaded, or there is none. */
export function UnloadedTrip({ type, id, placeholder }: Props) {
  const { error, isFetching, isPaused, refetch } = useTripQuery(type, id)
  // A failure stays in sight while the trip is asked for again.
  const [lastError, setLastError] = useState(error)
  if (error && error !== lastError) setLastError(error)

  if (isNotFound(lastError)) {
    return <EmptyView title={st.screens.journey.journeyNavigator.noActiveJourney()} />
  }
  return (
    <LoadedContent
      query={{ data: undefined, error: lastError, isFetching, isPaused, refetch }}
      placeholder={placeholder}
    />
  )
}
