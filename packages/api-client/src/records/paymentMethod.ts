import type { PaymentMethodBrand } from '@quillon/domain-logic/payment'

import type { StoredRecord } from './storedRecord'
import type { RiderExportStub } from './user'
import type { WalletAutoTopUp } from './wallet'
import type {
  ConnectedAccountType,
  PaymentFlow,
  PaymentMethodStatus,
} from '../vocabulary/paymentMethod'

export type PaymentMethod = StoredRecord & {
  status: PaymentMethodStatus
  userId: string
  default: boolean
  connectedAccountType: ConnectedAccountType
  /** At the provider. */
  externalId: string
  externalData: Record<string, unknown>
  /** The rider's account at the provider. */
  connectedAccountId: string
  paymentMethodTypeId: string
  last4Digits?: string | null
  expiryMonth?: number | null
  expiryYear?: number | null
  brand: PaymentMethodBrand
  /** Of a wallet, in minor units. */
  balance?: number | null
  supportedPaymentFlows: PaymentFlow[]
  walletAutoTopUp?: WalletAutoTopUp | null
  user?: RiderExportStub | null
}
