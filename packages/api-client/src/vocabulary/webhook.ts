/*
 * Lists the kinds of event that a webhook can be about, as runtime values and a type.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const WebhookType = defineEnum([
  'requestStatus',
  'vehicleLocation',
  'eta',
  'paymentMethodCreated',
  'paymentMethodArchived',
  'dutyMatchingStatus',
  'riderCreated',
  'riderUpdated',
  'walletBalanceUpdated',
])
export type WebhookType = EnumValue<typeof WebhookType>
