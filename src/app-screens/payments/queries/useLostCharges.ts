import { useQuery } from '@tanstack/react-query'

import { namePaymentTurn } from '@/app-core/clients/doOnce'
import { EarlierChargeError } from '@/app-core/errors/actionErrors'
import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { untilAnswered } from '@/app-core/queries/untilAnswered'
import { takeTurn } from '@/device/turns'

import { RiderCharges } from '../stores/RiderCharges'

/** Tells as the next purchase would, which may never come. */
async function tellOfLostCharges() {
  try {
    await takeTurn(namePaymentTurn(), () => new RiderCharges().findPaid([]))
  } catch (error) {
    if (!(error instanceof EarlierChargeError)) throw (error as Error).cause ?? error
    ErrorHelper.displayErrorAlert(error)
  }
  return true
}

/**
 * Tells riders, once after each start and sign-in, of charges that have bought nothing: the session may
 * have ended, or the app been closed, before the purchase. Later ones are told where they fail.
 */
export const useLostCharges = (isEnabled: boolean) =>
  useQuery({
    queryKey: ['lost charges'],
    queryFn: tellOfLostCharges,
    enabled: isEnabled,
    staleTime: Infinity,
    gcTime: Infinity,
    ...untilAnswered(),
    notifyOnChangeProps: [],
  })
