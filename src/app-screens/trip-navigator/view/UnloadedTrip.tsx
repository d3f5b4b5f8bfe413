import type { ReactNode } from 'react'

import { EmptyView } from '@/design-system/states/EmptyView'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { st } from '@/locales'

import { isMissing, type useTrip } from '../queries/useTrip'

type Props = { query: ReturnType<typeof useTrip>; placeholder?: ReactNode }

/** What stands where a trip will be: it loads, it can't be loaded, or there is none. */
export function UnloadedTrip({ query, placeholder }: Props) {
  const { error, errorUpdateCount, isFetching, isPaused, refetch } = query
  if (isMissing(error)) {
    return <EmptyView title={st.screens.journey.journeyNavigator.noActiveJourney()} />
  }
  // A failure stays in sight while the trip is asked for again.
  const failure = errorUpdateCount > 0 ? { message: '' } : null
  return (
    <LoadedContent
      query={{ data: undefined, error: failure, isFetching, isPaused, refetch }}
      placeholder={placeholder}
    />
  )
}
