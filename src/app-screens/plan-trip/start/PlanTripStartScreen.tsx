import { Redirect } from 'expo-router'
import { useEffect, useState } from 'react'
import type { z } from 'zod'

import { DeepLinkHelper } from '@/app-core/links/DeepLinkHelper'
import { LegacyDeepLinkType } from '@/app-core/links/legacyLinks'
import type { PlanTripStartParamSchema } from '@/app-core/routing/planTripRoutes'
import { historyButtons } from '@/device/history-buttons'

import { planning, routeToStartPlanTrip } from '../stores/routeToStartPlanTrip'

type Props = z.output<typeof PlanTripStartParamSchema>

/** Lets an address start the planning of a trip. There is nothing to see. */
export function PlanTripStartScreen(props: Props) {
  const given = JSON.stringify(props)
  // The browser's back button leads from the planned trip to this address, which must not start
  // planning again. From a ride that was due and came first, it leads to what is still to be planned.
  const [isLeaving] = useState(() => historyButtons.arePressed() && planning.hasBegun)
  useEffect(() => {
    if (isLeaving) return
    // A link of the older form opens this address, but its own handler starts the planning.
    if (DeepLinkHelper.getPending()?.type === LegacyDeepLinkType.Estimate) return
    const { isScheduled, ...params }: Props = JSON.parse(given)
    // While the router is still opening this screen, it would undo a move to the next.
    const timer = setTimeout(() => routeToStartPlanTrip(params, isScheduled))
    return () => clearTimeout(timer)
  }, [given, isLeaving])
  return isLeaving ? <Redirect href="/" /> : null
}
