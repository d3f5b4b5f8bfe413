import type { PaymentMethod } from '@quillon/api-client/records/paymentMethod'
import type { PaymentMethodTypeRecord } from '@quillon/api-client/records/paymentMethodType'
import type { RiderMeResponse } from '@quillon/api-client/records/rider'

import type { Agency, World } from '../../core/World'

/** Adds the type that takes cards, through a provider who is only a name here. */
export function addCardType(world: World, agency: Agency): PaymentMethodTypeRecord {
  return agency.paymentMethodTypes.add({
    ...world.stamp(),
    name: 'Card',
    description: 'Credit or debit card',
    paymentProviderId: world.draws.uuid(),
    isEditable: true,
    isDefault: true,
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
    configType: 'none',
    config: {},
    availableToInterfaces: ['riderInterface', 'adminInterface'],
    availableToGroups: [],
  })
}

/** Adds a saved card, the rider's default one. */
export function addCard(
  world: World,
  agency: Agency,
  rider: RiderMeResponse,
  type: PaymentMethodTypeRecord,
  given: Partial<PaymentMethod> = {},
): PaymentMethod {
  const card = agency.paymentMethods.add({
    ...world.stamp(),
    status: 'valid',
    userId: rider.id,
    default: true,
    connectedAccountType: 'stripe',
    externalId: `card-${world.draws.digits(8)}`,
    externalData: {},
    connectedAccountId: world.draws.uuid(),
    paymentMethodTypeId: type.id,
    last4Digits: '4242',
    expiryMonth: 8,
    expiryYear: new Date(world.clock.now() * 1000).getUTCFullYear() + 3,
    brand: 'visa',
    balance: null,
    supportedPaymentFlows: ['clientHandled', 'serverHandled'],
    walletAutoTopUp: null,
    ...given,
  })
  agency.riders.change(rider, { defaultPaymentMethodId: card.id })
  return card
}
