import { useQueryClient } from '@tanstack/react-query'

import type {
  TicketExpiryOption,
  TicketOption,
  TicketRiderOption,
} from '@quillon/api-client/records/ticket'

import { useSoleAction } from '@/app-core/actions/useSoleAction'
import { SessionEndedError } from '@/app-core/errors/actionErrors'
import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Logger } from '@/app-core/logging/Logger'
import { dismissTo } from '@/app-core/routing/navigation'
import { PaymentMethodStore } from '@/app-screens/payments/stores/PaymentMethodStore'
import { showConfirmation } from '@/design-system/confirmation/showConfirmation'
import { useLeadOnFromOrder } from '@/design-system/screen/useLeadOnFromOrder'
import { showAlert } from '@/device/alert'
import { st } from '@/locales'

import { TicketPurchaseHelper, type TicketPurchaseResult } from './TicketPurchaseHelper'
import { TicketInstancesQueryKey } from '../queries/tickets'

type Order = {
  paymentMethodId: string
  ticketOption: TicketOption
  expiryOption: TicketExpiryOption
  /** One for each ticket. */
  riders: TicketRiderOption[]
}

/** Buys tickets, and shows them in the list if there are any. */
export function useBuyTickets() {
  const cache = useQueryClient()
  const leadOn = useLeadOnFromOrder()
  return useSoleAction('buy tickets', {
    act: ({ paymentMethodId, ticketOption, expiryOption, riders }: Order) =>
      TicketPurchaseHelper.purchaseTickets(paymentMethodId, ticketOption, expiryOption, riders),
    async onSuccess(result) {
      // The list is read while the rider reads, and a wallet may have paid, be it for an earlier attempt.
      void cache.invalidateQueries({ queryKey: TicketInstancesQueryKey })
      void PaymentMethodStore.fetchPaymentMethods()
      if (!result.success && result.numSuccess === 0) return tellWhyNot(result.error)
      if (result.success) await showConfirmation({ text: st.common.success() })
      else tellHowMany(result)
      leadOn(() => dismissTo('TicketList'))
    },
    onError: tellWhyNot,
  })
}

function tellWhyNot(error: unknown) {
  Logger.error('Error while purchasing tickets', { error })
  ErrorHelper.displayErrorAlert(error)
}

function tellHowMany({ numSuccess, error }: Extract<TicketPurchaseResult, { success: false }>) {
  const texts = st.screens.purchaseTickets
  const reason =
    error instanceof SessionEndedError
      ? st.helpers.errorHelpers.authAlertTitle()
      : ErrorHelper.getMessage(error)
  showAlert(
    texts.partialSuccessTitle(),
    texts.partialSuccess({ numSuccess, error: reason }),
    [{ text: st.common.alertOk() }],
    { cancelable: false },
  )
}
