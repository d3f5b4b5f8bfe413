import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** Who completes a purchase: the client, with a charge made beforehand, or the server. */
export const PaymentFlow = defineEnum(['clientHandled', 'serverHandled'])
export type PaymentFlow = EnumValue<typeof PaymentFlow>

export const PaymentMethodStatus = defineEnum(['valid', 'archived'])
export type PaymentMethodStatus = EnumValue<typeof PaymentMethodStatus>

/** The kind of account that holds a payment method. */
export const ConnectedAccountType = defineEnum(['stripe', 'nimoca', 'gopass', 'wallet'], {
  GoPass: 'gopass',
})
export type ConnectedAccountType = EnumValue<typeof ConnectedAccountType>

export const PaymentMethodTypeStatus = defineEnum(['active', 'archived'])
export type PaymentMethodTypeStatus = EnumValue<typeof PaymentMethodTypeStatus>

/** `Ticket` marks the types that sell tickets. */
export const PaymentMethodTypeConfigType = defineEnum(['none', 'ticket'])
export type PaymentMethodTypeConfigType = EnumValue<typeof PaymentMethodTypeConfigType>
