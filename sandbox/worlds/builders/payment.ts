import type { PaymentMethod } from '@quillon/api-client/records/paymentMethod'
import type {
  PaymentMethodTypeRecord,
  PaymentProvider,
} from '@quillon/api-client/records/paymentMethodType'
import type { RiderMeResponse } from '@quillon/api-client/records/rider'
import type { TicketConfiguration } from '@quillon/api-client/records/ticket'

import type { Agency, World } from '../../core/World'

/** Adds a way to pay, which every service takes; one with a provider is paid with saved methods. */
export function addPaymentMethodType(
  world: World,
  agency: Agency,
  given: Pick<PaymentMethodTypeRecord, 'name' | 'description'> & {
    isDefault?: boolean
    paymentProvider?: PaymentProvider
    availableToGroups?: string[]
  } & ({ configType: 'ticket'; config: TicketConfiguration } | { configType?: 'none' }),
): PaymentMethodTypeRecord {
  const type = agency.paymentMethodTypes.add<PaymentMethodTypeRecord>({
    ...world.stamp(),
    paymentProviderId: given.paymentProvider ? world.draws.uuid() : null,
    isEditable: true,
    isDefault: false,
    paymentProvider: null,
    configType: 'none',
    config: {},
    availableToInterfaces: ['riderInterface', 'adminInterface'],
    availableToGroups: [],
    ...given,
  })
  for (const { enabledPaymentMethodTypes } of agency.services.all) {
    enabledPaymentMethodTypes.push(type.id)
  }
  return type
}

/** Adds the type that takes cards, through a provider who is only a name here. */
export const addCardType = (world: World, agency: Agency) =>
  addPaymentMethodType(world, agency, {
    name: 'Card',
    description: 'Credit or debit card',
    paymentProvider: {
      type: 'stripe',
      isTransactionGroupingEnabled: false,
      config: {
        clientSafe: {
          connectionType: 'manual',
          publishableApiKey: 'sandbox',
          enabledMethods: ['card'],
        },
      },
    },
  })

/** Adds the type for balances that riders pay in beforehand. */
export const addWalletType = (world: World, agency: Agency) =>
  addPaymentMethodType(world, agency, {
    name: 'Wallet',
    description: 'Paid from your balance',
    paymentProvider: {
      type: 'wallet',
      config: {
        clientSafe: {
          canTopUpFromRider: true,
          minTopUp: 500,
          maxBalance: 20_000,
          defaultAutoTopUpTriggerAmount: 1000,
        },
      },
    },
  })

/** Adds a payment method of the rider's; without more, a card. */
export function addPaymentMethod(
  world: World,
  agency: Agency,
  rider: RiderMeResponse,
  type: PaymentMethodTypeRecord,
  given: Partial<PaymentMethod> = {},
): PaymentMethod {
  const provider = type.paymentProvider?.type ?? 'stripe'
  return agency.paymentMethods.add({
    ...world.stamp(),
    status: 'valid',
    userId: rider.id,
    default: false,
    connectedAccountType: provider,
    externalId: `method-${world.draws.digits(8)}`,
    externalData: {},
    connectedAccountId: world.draws.uuid(),
    paymentMethodTypeId: type.id,
    last4Digits: null,
    expiryMonth: null,
    expiryYear: null,
    brand: provider === 'stripe' ? 'unknown' : provider,
    balance: null,
    supportedPaymentFlows: ['serverHandled'],
    walletAutoTopUp: null,
    ...given,
  })
}

/** Adds a saved card, the rider's default one unless it says otherwise. */
export function addCard(
  world: World,
  agency: Agency,
  rider: RiderMeResponse,
  type: PaymentMethodTypeRecord,
  given: Partial<PaymentMethod> = {},
): PaymentMethod {
  const card = addPaymentMethod(world, agency, rider, type, {
    default: true,
    last4Digits: '4242',
    expiryMonth: 8,
    expiryYear: new Date(world.clock.now() * 1000).getUTCFullYear() + 3,
    brand: 'visa',
    supportedPaymentFlows: ['clientHandled', 'serverHandled'],
    ...given,
  })
  if (card.default) agency.riders.change(rider, { defaultPaymentMethodId: card.id })
  return card
}

/** Adds a wallet with a balance in minor units. */
export const addWallet = (
  world: World,
  agency: Agency,
  rider: RiderMeResponse,
  type: PaymentMethodTypeRecord,
  balance = 0,
) => addPaymentMethod(world, agency, rider, type, { balance })
