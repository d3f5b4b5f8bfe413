import { addParameters } from '@/app-core/routing/addresses'
import { routeBack, routeDismiss } from '@/app-core/routing/navigation'

/** Leads back to the screen that asked for a payment method, and hands it the new one. */
export function returnWithPaymentMethod(returnTo: string | undefined, paymentMethodId: string) {
  if (returnTo) routeDismiss(addParameters(returnTo, { paymentMethodId }))
  else routeBack()
}
