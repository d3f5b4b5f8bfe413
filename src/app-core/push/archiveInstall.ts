import { DeviceStatus } from '@quillon/api-client/vocabulary/device'

import { ClientIdStore } from '../analytics/ClientIdStore'
import type { ApiClient } from '../clients/ApiClientBuilder'

/** What the platform is being told of this install right now: what ends its notifications waits for that. */
export const registration: { current?: Promise<void> } = {}

/** Ends the notifications to this install for the rider whose client this is. */
export async function archiveInstall({ devices }: ApiClient): Promise<void> {
  const clientId = await ClientIdStore.getId()
  await registration.current
  const { data } = await devices.list({ clientId, status: DeviceStatus.Active })
  await Promise.all(data.map(({ id }) => devices.patch(id, { status: DeviceStatus.Inactive })))
}
