import type { RiderMeResponse } from '@quillon/api-client/records/rider'
import type { RiderExportStub } from '@quillon/api-client/records/user'

import type { Agency, World } from '../../core/World'

/** Adds a rider; without more, one who has just signed in for the first time. */
export function addRider(
  world: World,
  agency: Agency,
  given: Partial<RiderMeResponse> = {},
): RiderMeResponse {
  return agency.riders.add({
    id: world.draws.uuid(),
    email: null,
    firstName: null,
    lastName: null,
    middleName: null,
    photoUrl: null,
    phoneNumber: null,
    metadata: {},
    defaultRequestMetadata: {},
    defaultPaymentMethodId: null,
    defaultRiders: null,
    defaultAccessibilityFeatures: null,
    defaultNotes: null,
    externalNumericId: null,
    channelPreference: 'sms',
    languagePreference: null,
    notificationPreference: [],
    status: 'active',
    ...given,
  })
}

/** The rider, as purchases name them. */
export const describeRider = (rider: RiderMeResponse): RiderExportStub => ({
  id: rider.id,
  firstName: rider.firstName,
  middleName: rider.middleName ?? null,
  lastName: rider.lastName,
  email: rider.email,
  phoneNumber: rider.phoneNumber,
  externalNumericId: rider.externalNumericId ?? null,
})
