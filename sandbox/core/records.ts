import type { StoredRecord } from '@quillon/api-client/records/storedRecord'
import type { AppType, DeviceOS, DeviceStatus } from '@quillon/api-client/vocabulary/device'
import type { RiderRepresentativeStatus } from '@quillon/api-client/vocabulary/rider'

/* Records that the app writes but never reads, so that its client has no types for them. */

/** An installed app that can be sent push notifications. */
export type Device = StoredRecord & {
  userId: string
  organizationId: string
  clientId: string | null
  expoToken: string | null
  firebaseIid: string | null
  firebaseToken: string | null
  deviceOS: DeviceOS
  deviceVersion: string
  appType: AppType
  appVersion: string | null
  appName: string | null
  status: DeviceStatus
}

/** Someone who may book for another rider. */
export type RiderRepresentative = StoredRecord & {
  representeeId: string
  representativeId: string
  status: RiderRepresentativeStatus
}

/** The pages that greet a new rider. */
export type RiderOnboardingFlow = StoredRecord & {
  steps: {
    id: string
    index: number
    title: string
    text: string
    imageUrl: string | null
    imageAltText: string | null
    language: string
  }[]
}
