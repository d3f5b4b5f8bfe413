import { useMemo } from 'react'

import type { Point } from '@quillon/geometry/geoJson'

import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { useObserverSelector } from '@/app-core/observing/useObserverSelector'
import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'

import { PointValidator, type EndProblems } from '../rules/PointValidator'

/** What `useGeocodeLocation` tells of a chosen place. */
type Located = { data?: Point; error: Error | null }

const tellOf = (error: Error | null) => error && ErrorHelper.getMessage(error)

/** What is wrong with the chosen ends: they can't be served, or nobody knows where they are. */
export function useSuggestionValidation(origin: Located, destination: Located): EndProblems {
  const zones = useObserverSelector(() => ServiceStore.knownZones)
  const validator = useMemo(() => new PointValidator(zones), [zones])
  const from = origin.data
  const to = destination.data

  const problems = useMemo(() => validator.validateEnds(from, to), [validator, from, to])

  return {
    origin: problems.origin ?? tellOf(origin.error),
    destination: problems.destination ?? tellOf(destination.error),
  }
}
