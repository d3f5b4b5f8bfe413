import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'

import { PaymentMethodStore } from './PaymentMethodStore'
import { PaymentMethodTypeStore } from './PaymentMethodTypeStore'

/** What decides how a rider can pay. */
const readings = () => [
  ServiceStore.update,
  PaymentMethodStore.fetchPaymentMethods,
  PaymentMethodTypeStore.fetchPaymentMethodTypes,
]

/* Observers also learn what the stores load later. */

/** Nothing can be said of a payment yet. */
export const isPaymentAwaited = () => readings().some(({ isAwaited }) => isAwaited)

/** Whatever isn't among the ways to pay doesn't exist. */
export const isPaymentKnown = () => readings().every(({ isAnswered }) => isAnswered)
