import type { Language } from '@quillon/localization/languages'

import type { RequestAccessibilityFeature, RequestRiderType } from './party'
import type {
  NotificationDeliveryMethod,
  RiderNotificationPreference,
} from '../vocabulary/notification'
import type { UserStatus } from '../vocabulary/user'

/** The signed-in rider. */
export type RiderMeResponse = {
  id: string
  email: string | null
  isEmailVerified?: boolean | null
  useEmailAuthentication?: boolean
  firstName: string | null
  lastName: string | null
  middleName?: string | null
  photoUrl: string | null
  photoId?: string | null
  phoneNumber: string | null
  isPhoneNumberVerified?: boolean | null
  usePhoneNumberAuthentication?: boolean
  /** Values of the organisation's custom fields, by field key. */
  metadata: Record<string, unknown> | null
  /** Custom-field values that new trips start with. */
  defaultRequestMetadata: Record<string, unknown>
  defaultPaymentMethodId: string | null
  defaultRiders: RequestRiderType[] | null
  defaultAccessibilityFeatures: RequestAccessibilityFeature[] | null
  defaultNotes: string | null
  /** Given by an outside system. */
  externalNumericId?: number | null
  channelPreference?: NotificationDeliveryMethod | null
  languagePreference?: Language | null
  notificationPreference?: RiderNotificationPreference[]
  status: UserStatus
}
