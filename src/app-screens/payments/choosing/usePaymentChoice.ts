import { useEffect, useRef, useState } from 'react'

import type { PaymentMethod } from '@quillon/api-client/records/paymentMethod'

import { useObserverSelector } from '@/app-core/observing/useObserverSelector'
import { addParameters } from '@/app-core/routing/addresses'
import { routeTo } from '@/app-core/routing/navigation'

import { PaymentMethodStore } from '../stores/PaymentMethodStore'

type Options = {
  /** What the rider has chosen: the picker hands it to the screen's route. */
  chosenId: string | undefined
  getDefaultId: () => string | null | undefined
  providers: ('stripe' | 'wallet')[]
  /** The screen's own address, which the picker leads back to. */
  path: string
  params?: Record<string, string>
}

export type PaymentChoiceOfPurchase = {
  /** Null: there is none, or none is chosen. */
  method: PaymentMethod | null
  openPicker: () => void
}

/**
 * The saved method that pays for a purchase: the usual one until the rider chooses another. Only one that
 * the rider still has counts, so that what is charged is what the screen shows.
 */
export function usePaymentChoice({
  chosenId,
  getDefaultId,
  providers,
  path,
  params = {},
}: Options): PaymentChoiceOfPurchase {
  const methods = useObserverSelector(() => PaymentMethodStore.paymentMethods)
  const [firstId, setFirstId] = useState<string | null>(null)
  const defaultId = getDefaultId()
  // Another default, set meanwhile, must not change what the rider has seen.
  if (!firstId && defaultId) setFirstId(defaultId)

  const id = chosenId ?? firstId
  const method = methods.find((each) => each.id === id) ?? null
  const isUnknown = Boolean(id) && PaymentMethodStore.isLoaded && !method
  const lookedForId = useRef<string>(undefined)
  useEffect(() => {
    // Perhaps it is newer than the list.
    if (!isUnknown || !id || lookedForId.current === id) return
    lookedForId.current = id
    void PaymentMethodStore.fetchPaymentMethods()
  }, [isUnknown, id])

  return {
    method,
    openPicker: () =>
      routeTo('SelectPaymentMethod', {
        params: {
          cash: false,
          paymentMethodId: method?.id,
          providers,
          redirect: addParameters(path, params),
        },
      }),
  }
}
