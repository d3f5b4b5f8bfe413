import { useEffect } from 'react'
import type { z } from 'zod'

import type { PlanTripStartParamSchema } from '@/app-core/routing/planTripRoutes'

import { routeToStartPlanTrip } from '../stores/routeToStartPlanTrip'

type Props = z.output<typeof PlanTripStartParamSchema>

/** Lets an address start the planning of a trip. There is nothing to see. */
export function PlanTripStartScreen(props: Props) {
  const given = JSON.stringify(props)
  useEffect(() => {
    const { isScheduled, ...params }: Props = JSON.parse(given)
    routeToStartPlanTrip(params, isScheduled)
  }, [given])
  return null
}
