import type { Organization } from '@quillon/api-client/records/organization'
import type { RiderMeResponse } from '@quillon/api-client/records/rider'
import { NotificationDeliveryMethod } from '@quillon/api-client/vocabulary/notification'
import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

const { Sms, PhoneCall, Email, Push } = NotificationDeliveryMethod

/** The ways on which a rider can be told something. The app itself always is one. */
export function getDeliveryChoices(
  { phoneNumber, email }: Pick<RiderMeResponse, 'phoneNumber' | 'email'>,
  { featureFlags }: Pick<Organization, 'featureFlags'>,
): NotificationDeliveryMethod[] {
  const canReachPhone = (flag: FeatureFlag) => Boolean(phoneNumber) && featureFlags.includes(flag)
  const methods: [NotificationDeliveryMethod, isOffered: boolean][] = [
    [Sms, canReachPhone(FeatureFlag.SMSRiderNotifications)],
    [PhoneCall, canReachPhone(FeatureFlag.VoiceNotifications)],
    [Email, Boolean(email)],
    [Push, true],
  ]
  return methods.flatMap(([method, isOffered]) => (isOffered ? method : []))
}
