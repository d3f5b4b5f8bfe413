import type { PaymentMethodTypeRecord } from '@quillon/api-client/records/paymentMethodType'
import { defineEnum } from '@quillon/schema/defineEnum'

export const VirtualConnectedAccountType = defineEnum(['default'])

/** Stands for paying without a saved method, so that lists can treat it as one. */
export type DefaultChoice = {
  /** The cash type's, so that its row is the one that shows as chosen. */
  id: string | null
  default: boolean
  connectedAccountType: 'default'
  brand: 'default'
  last4Digits: ''
  expiryMonth: null
  expiryYear: null
}

export const buildDefaultPaymentMethod = (
  isDefault: boolean,
  cashType?: PaymentMethodTypeRecord | null,
): DefaultChoice => ({
  id: cashType?.id ?? null,
  default: isDefault,
  connectedAccountType: VirtualConnectedAccountType.Default,
  brand: 'default',
  last4Digits: '',
  expiryMonth: null,
  expiryYear: null,
})
