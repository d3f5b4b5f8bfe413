import type { StoredRecord } from './storedRecord'
import type { TicketConfiguration } from './ticket'
import type { CreatedInterface } from '../vocabulary/createdInterface'
import type {
  StripeClientSafeV1,
  StripeClientSafeV2,
  WalletClientSafe,
} from '../vocabulary/paymentProvider'

export type PaymentMethodTypeRecord = StoredRecord &
  TypeConfiguration & {
    name: string
    description: string
    paymentProviderId?: string | null
    /** False for a type that the organisation cannot change. */
    isEditable: boolean
    isDefault: boolean
    purchaseButtonEnabled?: boolean
    purchaseButtonText?: string
    purchaseButtonLink?: string
    paymentProvider?: PaymentProvider | null
    availableToInterfaces: CreatedInterface[]
    /** Groups whose members may use the type; none for everyone. */
    availableToGroups?: string[]
  }

/** `clientSafe` holds the settings that clients may see. */
export type PaymentProvider = { isTransactionGroupingEnabled?: boolean } & (
  | { type?: 'stripe'; config?: { clientSafe?: StripeClientSafeV1 | StripeClientSafeV2 } }
  | { type?: 'wallet'; config?: { clientSafe?: WalletClientSafe } }
  | { type?: 'nimoca' | 'gopass'; config?: { clientSafe?: Record<string, unknown> } }
)

type TypeConfiguration =
  | { configType: 'ticket'; config: TicketConfiguration }
  | { configType: 'none'; config: Record<string, unknown> }
