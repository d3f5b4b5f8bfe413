import { useState, type ReactNode } from 'react'

import { isNotFound } from '@/app-screens/booked-trips/queries/useGetTrip'
import type { LoadedData } from '@/design-system/states/contentState'
import { EmptyView } from '@/design-system/states/EmptyView'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { st } from '@/locales'

type Props = { query: LoadedData<unknown>; placeholder?: ReactNode }

/** What stands where a trip will be: it loads, it can't be loaded, or there is none. */
export function UnloadedTrip({ query, placeholder }: Props) {
  const { error } = query
  // A failure stays in sight while the trip is asked for again.
  const [lastError, setLastError] = useState(error)
  if (error && error !== lastError) setLastError(error)

  if (isNotFound(lastError)) {
    return <EmptyView title={st.screens.journey.journeyNavigator.noActiveJourney()} />
  }
  return (
    <LoadedContent
      query={{ ...query, data: undefined, error: lastError }}
      placeholder={placeholder}
    />
  )
}
