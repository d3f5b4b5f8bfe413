import { useQueryClient, type QueryClient } from '@tanstack/react-query'

import { useSoleAction } from '@/app-core/actions/useSoleAction'
import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Logger } from '@/app-core/logging/Logger'
import { dismissTo, routeTo } from '@/app-core/routing/navigation'
import {
  FarePassAllocationsQueryKey,
  FarePassesQueryKey,
} from '@/app-screens/payments/queries/queryKeys'
import {
  PaymentFailureType,
  PaymentFlowExpectedError,
} from '@/app-screens/payments/rules/paymentFailure'
import { showConfirmation } from '@/design-system/confirmation/showConfirmation'
import { useIsOpen } from '@/design-system/screen/useIsOpen'
import { useLeadOnFromOrder } from '@/design-system/screen/useLeadOnFromOrder'
import { st } from '@/locales'

import { buyFarePass } from './buyFarePass'
import { buildFarePassKey } from '../queries/farePasses'

/** Buys a pass and opens it, with all others one step back. */
export function useBuyFarePass(farePassId: string) {
  const cache = useQueryClient()
  const isOpen = useIsOpen()
  const leadOn = useLeadOnFromOrder()
  return useSoleAction('buy a fare pass', {
    act: buyFarePass,
    onSuccess(held) {
      if (!isOpen()) void showConfirmation({ text: st.common.success() })
      leadOn(() => {
        dismissTo('FarePassList')
        routeTo('FarePassView', { params: { id: held.id } })
      })
    },
    onError(error) {
      if (!(error instanceof PaymentFlowExpectedError)) {
        Logger.error('Error while purchasing fare pass', { error })
        return ErrorHelper.displayErrorAlert(error)
      }
      error.showAlert()
      if (error.reason.type === PaymentFailureType.PriceChange) reload(cache, farePassId)
    },
  })
}

function reload(cache: QueryClient, farePassId: string) {
  const keys = [FarePassesQueryKey, FarePassAllocationsQueryKey, buildFarePassKey(farePassId)]
  for (const queryKey of keys) void cache.invalidateQueries({ queryKey })
}
