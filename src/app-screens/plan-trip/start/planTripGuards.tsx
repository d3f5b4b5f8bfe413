import { observer } from 'mobx-react-lite'
import { type ComponentType } from 'react'

import { dismissTo } from '@/app-core/routing/navigation'
import type { PlanTripParams } from '@/app-core/routing/planTripParams'
import { useFocusCallback } from '@/design-system/accessibility/useFocusCallback'

import type { TripOptionRecord } from '../rules/TripOptionRecord'
import { PlanTripStore } from '../stores/PlanTripStore'

type WithParams = { params: PlanTripParams }
type WithTripOption = WithParams & { tripOption: TripOptionRecord }

/** The screen gets both ends of the planned trip; without them the rider comes home. */
export const withParamsGuard = <Props extends object>(Screen: ComponentType<Props & WithParams>) =>
  observer(function ParamsGuard(props: Props) {
    const params = PlanTripStore.getParams()
    return params ? <Screen {...props} params={params} /> : <Leave to="Home" />
  })

/** The screen gets the chosen option as well; without one the rider chooses first. */
export const withTripOptionGuard = <Props extends object>(
  Screen: ComponentType<Props & WithTripOption>,
) =>
  withParamsGuard<Props>(
    observer(function TripOptionGuard(props: Props & WithParams) {
      const { tripOption } = PlanTripStore
      return tripOption ? (
        <Screen {...props} tripOption={tripOption} />
      ) : (
        <Leave to="PlanTripOptions" />
      )
    }),
  )

function Leave({ to }: { to: 'Home' | 'PlanTripOptions' }) {
  useFocusCallback(() => {
    // Whoever starts another planning closes this screen too, and must not be followed.
    const timer = setTimeout(() => dismissTo(to))
    return () => clearTimeout(timer)
  }, [to])
  return null
}
