import { useSoleAction } from '@/app-core/actions/useSoleAction'
import { EarlierAttemptError } from '@/app-core/errors/actionErrors'
import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Logger } from '@/app-core/logging/Logger'
import { dismissTo } from '@/app-core/routing/navigation'
import { PaymentMethodStore } from '@/app-screens/payments/stores/PaymentMethodStore'
import { showConfirmation } from '@/design-system/confirmation/showConfirmation'
import { useLeadOn } from '@/design-system/screen/useIsOpen'

type Options<Input> = {
  act: (input: Input) => Promise<unknown>
  /** What the rider reads of a success. */
  confirmation: string
  /** What the log says of a failure. */
  failure: string
}

/** Changes the wallet once, confirms it and leads to the wallet. */
export function useWalletChange<Input>(
  name: string,
  { act, confirmation, failure }: Options<Input>,
) {
  const leadOn = useLeadOn()
  return useSoleAction(name, {
    act,
    async onSuccess() {
      await PaymentMethodStore.fetchPaymentMethods()
      // Who left meanwhile may be looking at it.
      void PaymentMethodStore.getWalletTransactions()
      await showConfirmation({ text: confirmation })
      leadOn(() => dismissTo('Wallet'))
    },
    onError(error) {
      Logger.error(failure, { error })
      // The wallet shows what an earlier attempt has brought.
      if (error instanceof EarlierAttemptError) void PaymentMethodStore.fetchPaymentMethods()
      ErrorHelper.displayErrorAlert(error)
    },
  })
}
