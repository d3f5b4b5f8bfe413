/*
 * Typed calls for app installations: listing, creating, patching and deleting them. The first
 * three are built by `GenericResource` helpers when the instance is constructed, while `del` is
 * written by hand because it picks devices by query, not by an id.
 */
import { GenericResource } from '@quillon/http-client-utils/GenericResource'
import type { ListQuery } from '@quillon/http-client-utils/listing'

import type { StoredRecord } from '../records/storedRecord'
import type { AppType, DeviceOS, DeviceStatus } from '../vocabulary/device'

/** An installation of the app that receives push notifications. */
export type NewDevice = {
  clientId: string
  expoToken: string | null
  firebaseIid: string | null
  firebaseToken: string | null
  deviceOS: DeviceOS
  deviceVersion: string
  appType: AppType
  appName: string
  appVersion: string
  mobileAppId: string
}

export type Device = StoredRecord & NewDevice & { status: DeviceStatus }

export type DeviceQuery = { clientId: string; status?: DeviceStatus }

export class DeviceResource extends GenericResource {
  readonly list = this.buildList<Device, ListQuery & DeviceQuery>()
  readonly post = this.buildPost<Device, NewDevice>()
  readonly patch = this.buildPatch<Device>()

  /**
   * With `status` left out, the client id alone narrows the deletion.
   */
  async del(params: DeviceQuery): Promise<void> {
    await this.agent.delete(this.resource, { params })
  }
}
