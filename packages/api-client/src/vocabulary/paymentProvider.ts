import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const PaymentProviderType = defineEnum(['stripe', 'nimoca', 'gopass', 'wallet'], {
  GoPass: 'gopass',
})
export type PaymentProviderType = EnumValue<typeof PaymentProviderType>

export const StripePaymentMethodType = defineEnum(['card', 'sepaDebit'])
export type StripePaymentMethodType = EnumValue<typeof StripePaymentMethodType>

/**
 * Whose card-processor account takes payments: the organisation's own, or one connected to the
 * platform's.
 */
export const StripeConnectionType = defineEnum(['manual', 'connect'])
export type StripeConnectionType = EnumValue<typeof StripeConnectionType>

export const StripeMode = defineEnum(['test', 'live'])
export type StripeMode = EnumValue<typeof StripeMode>

/** The settings that clients may see, when an organisation's own account takes the payments. */
export type StripeClientSafeV1 = {
  connectionType: 'manual'
  publishableApiKey: string
  enabledMethods?: StripePaymentMethodType[]
}

/** The settings that clients may see, when an account connected to the platform's takes them. */
export type StripeClientSafeV2 = {
  connectionType: 'connect'
  tavroPublishableApiKey: string
  tavroClientId: string
  customerAccountId: string
  mode: StripeMode
  enabledMethods?: StripePaymentMethodType[]
}

/** The settings of the stored-value wallet that clients may see; amounts in minor units. */
export type WalletClientSafe = {
  canTopUpFromRider?: boolean
  minTopUp?: number
  maxBalance?: number
  defaultAutoTopUpTriggerAmount?: number
}

type StripeConfiguration = { clientSafe?: unknown; clientUnsafe?: unknown }

export function isStripeClientSafeV1(clientSafe: unknown): clientSafe is StripeClientSafeV1 {
  return (
    hasKeys(clientSafe, 'connectionType', 'publishableApiKey') &&
    clientSafe.connectionType === StripeConnectionType.Manual
  )
}

export function isStripeClientSafeV2(clientSafe: unknown): clientSafe is StripeClientSafeV2 {
  return (
    hasKeys(
      clientSafe,
      'connectionType',
      'tavroPublishableApiKey',
      'tavroClientId',
      'customerAccountId',
      'mode',
    ) && clientSafe.connectionType === StripeConnectionType.Connect
  )
}

export function isStripeConfigurationBackendV1(config: StripeConfiguration): boolean {
  return isStripeClientSafeV1(config.clientSafe) && hasKeys(config.clientUnsafe, 'secretApiKey')
}

export function isStripeConfigurationBackendV2(config: StripeConfiguration): boolean {
  return isStripeClientSafeV2(config.clientSafe)
}

function hasKeys<Key extends string>(
  value: unknown,
  ...keys: Key[]
): value is Record<Key, unknown> {
  return typeof value === 'object' && value !== null && keys.every((key) => key in value)
}
