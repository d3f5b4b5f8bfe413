/*
 * Describes notification settings: their publication state, the channels a restriction covers, the
 * possible providers and the shape of a Twilio account. In that schema the account, token and
 * sender are required, while the other fields may be absent.
 */
import { z } from 'zod'

import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const NotificationSettingStatus = defineEnum(['draft', 'published'])
export type NotificationSettingStatus = EnumValue<typeof NotificationSettingStatus>

/**
 * Only `SMS` is given a member name, `Sms`; the stored value remains upper-case, so compare with
 * the member rather than with `sms`.
 */
export const NotificationRestrictionChannel = defineEnum(['SMS', 'VoiceCall'], { Sms: 'SMS' })
export type NotificationRestrictionChannel = EnumValue<typeof NotificationRestrictionChannel>

/** The services that can send an organisation's text messages and place its calls. */
export const NotificationProviderType = defineEnum(['twilio', 'messageBird'])
/**
 * Choosing a provider and describing its account are separate: the schema below fits `twilio`
 * only.
 */
export type NotificationProviderType = EnumValue<typeof NotificationProviderType>

/** An organisation's account with Twilio. */
export const twilioConfigurationSchema = z.object({
  twilioAccountSid: z.string(),
  twilioAuthToken: z.string(),
  twilioFrom: z.string(),
  twilioFromFallback: z.array(z.string()).optional(),
  twilioApiKey: z.string().optional(),
  twilioApiSecret: z.string().optional(),
  twilioApplicationId: z.string().optional(),
  forwardingNumber: z.string().optional(),
  twilioConversationServiceSid: z.string().optional(),
  twilioCallFrom: z.string().optional(),
  twilioVerifyServiceSid: z.string().optional(),
})
