import { onlineManager } from '@tanstack/react-query'
import { useState } from 'react'

import { errorNameIs } from '@quillon/error-types/errorNameIs'

import { useSingleRun } from '@/app-core/actions/useSingleRun'
import { EarlierAttemptError, isAnswerUnclear, OfflineError } from '@/app-core/errors/actionErrors'
import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import {
  PaymentFailureType,
  PaymentFlowExpectedError,
} from '@/app-screens/payments/rules/paymentFailure'
import { useStableHandler } from '@/design-system/pressables/useStableHandler'
import { useIsMounted } from '@/design-system/screen/useIsOpen'

type Offered<Offer> = {
  data: Offer | undefined
  error: Error | null
  refetch: () => Promise<{ error: Error | null }>
}

/**
 * Whether the offer can't be had as it was made, or was taken already, be it by an earlier attempt; a card
 * that doesn't pay has nothing to do with it.
 */
const isOfferRefused = (error: unknown) =>
  error instanceof PaymentFlowExpectedError
    ? error.reason.type === PaymentFailureType.PriceChange
    : error instanceof EarlierAttemptError ||
      (ErrorHelper.isNetworkError(error) &&
        (!isAnswerUnclear(error) || errorNameIs(error, 'ConflictError')))

/**
 * What riders are offered doesn't last: vehicles leave and prices rise. An offer that can't be taken any
 * more is gone at once, and the rider sees what stands in its place before anything is booked or paid.
 */
export function useRenewal<Offer>({ data, error, refetch }: Offered<Offer>) {
  const isOpen = useIsMounted()
  const { isBusy: isRenewing, run } = useSingleRun()
  const [gone, setGone] = useState<{ offer?: Offer; error?: Error }>()

  async function askAnew(tellFailure?: (failure: Error) => void) {
    setGone({ offer: data })
    const failure = onlineManager.isOnline() ? (await refetch()).error : new OfflineError()
    setGone(failure ? { offer: data, error: failure } : undefined)
    if (failure && isOpen()) tellFailure?.(failure)
  }
  // Another offer may come by itself.
  const isGone = gone !== undefined && gone.offer === data
  return {
    /** Undefined until there is an offer that can be taken. */
    data: isGone ? undefined : data,
    error: isGone ? gone.error : error,
    isRenewing,
    renew: useStableHandler(() => void run(() => askAnew(ErrorHelper.displayErrorAlert))),
    /** After a failure that the rider has been told of. */
    renewIfRefused: useStableHandler((failure: unknown) => {
      if (isOfferRefused(failure) && isOpen()) void run(askAnew)
    }),
  }
}
