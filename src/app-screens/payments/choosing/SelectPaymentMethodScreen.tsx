import { useState } from 'react'
import type { z } from 'zod'

import { AnalyticsHelper } from '@/app-core/analytics/AnalyticsHelper'
import { EventName } from '@/app-core/analytics/EventName'
import { addParameters } from '@/app-core/routing/addresses'
import { routeBack, routeDismiss } from '@/app-core/routing/navigation'
import type { SelectPaymentMethodParamSchema } from '@/app-core/routing/paymentRoutes'

import { PaymentMethodPicker } from './PaymentMethodPicker'
import { getKindOfProvider } from '../rules/brands'
import type { PaymentMethodType } from '../rules/buildPaymentMethodList'
import type { PaymentChoice } from '../rules/RiderPaymentMethodHelper'
import { PaymentMethodTypeStore } from '../stores/PaymentMethodTypeStore'

function getAllowedKinds(cash: boolean, providers?: readonly string[]): PaymentMethodType[] {
  const kinds = providers?.flatMap((provider) => getKindOfProvider(provider) ?? []) ?? [
    'card' as const,
  ]
  return cash ? [...kinds, 'cash'] : kinds
}

/** Lets a rider choose how to pay, and hands the choice to the screen that asked. */
export function SelectPaymentMethodScreen({
  redirect,
  cash,
  providers,
  ...given
}: z.output<typeof SelectPaymentMethodParamSchema>) {
  // A choice rewrites the parameters, and must not lose the way back.
  const [firstRedirect] = useState(redirect)
  return (
    <PaymentMethodPicker
      given={given}
      allowedPaymentMethods={getAllowedKinds(cash, providers)}
      allowedPaymentMethodProviders={providers?.filter((provider) => provider !== 'default')}
      onConfirm={(selected, { paymentMethodId, paymentMethodTypeId }) => {
        AnalyticsHelper.track(EventName.RideOptionsEventPaymentConfirm, {
          paymentType: describe(selected),
        })
        const target = firstRedirect ?? redirect
        if (!target) return routeBack()
        const type = PaymentMethodTypeStore.getPaymentMethodType(paymentMethodId)
        const choice = type
          ? { paymentMethodTypeId: type.id }
          : { paymentMethodId, paymentMethodTypeId }
        routeDismiss(addParameters(target, choice))
      }}
    />
  )
}

function describe(choice: PaymentChoice): string {
  if ('brand' in choice) return choice.brand
  return choice.paymentProvider?.type ?? 'Unknown'
}
