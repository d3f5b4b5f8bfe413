import { AppType, DeviceOS, DeviceStatus } from '@quillon/api-client/vocabulary/device'

import { installedApp } from '@/device/installed-app'
import { OsType, platformKind } from '@/device/platform-kind'
import { pushService } from '@/device/push'

import { ClientIdStore } from '../analytics/ClientIdStore'
import { ApiClientBuilder, type ApiClient } from '../clients/ApiClientBuilder'
import type { ClientConfiguration } from '../clients/ClientBuilderHelper'
import { Constants } from '../configuration/Constants'
import { MissingRecordError } from '../errors/actionErrors'
import { Logger } from '../logging/Logger'
import { noteSession } from '../session/noteSession'

/** What the platform is being told right now. The next to tell it something waits for that. */
let registering: Promise<void> | undefined
let archiving: Promise<void> | undefined

/** Keeps the platform informed whose notifications this install may get. */
export const NotificationsHelper = {
  checkAndRequestPermissions: async (): Promise<boolean> =>
    (await pushService.isPermitted()) || pushService.requestPermission(),

  /** Registers this install for the signed-in rider. After a failure it can be done again. */
  async requestPushAndUpdateDeviceInfo(): Promise<void> {
    if (platformKind === OsType.Web || !pushService.isSupported) return
    const isSameSession = noteSession()
    if (!(await NotificationsHelper.checkAndRequestPermissions())) {
      await NotificationsHelper.archiveDevice()
      return
    }
    const expoToken = await pushService.getToken(Constants.eas.projectId).catch(nameFailure)
    if (!expoToken) return
    const { devices } = ApiClientBuilder.build()
    const clientId = await ClientIdStore.getId()
    await archiving
    const [registered] = (await devices.list({ clientId, status: DeviceStatus.Active })).data
    // The rider may have taken a while to answer the prompt, and have left since.
    if (!isSameSession()) return

    const current = {
      expoToken,
      firebaseToken: null,
      deviceVersion: installedApp.osVersion,
      appVersion: Constants.APP_VERSION,
    }
    const send = registered
      ? devices.patch(registered.id, { ...current, status: DeviceStatus.Active })
      : devices.post({
          ...current,
          clientId,
          firebaseIid: null,
          deviceOS: platformKind === OsType.iOS ? DeviceOS.iOS : DeviceOS.Android,
          appType: AppType.Rider,
          appName: Constants.APP_NAME,
          mobileAppId: Constants.MOBILE_APP_ID,
        })
    registering = send.then(
      () => undefined,
      () => undefined,
    )
    await send
  },

  /** Ends the notifications to this install for the present login, or for one given up. Never fails. */
  archiveDevice(login?: ClientConfiguration): Promise<void> {
    archiving = archive(ApiClientBuilder.build(login))
    return archiving
  },
}

/** Push tokens come from servers of their own, whose trouble passes as the platform's does. */
function nameFailure(cause: { code?: string }): never {
  const isPassing = /_(NETWORK|SERVER)_ERROR$/.test(cause.code ?? '')
  throw isPassing ? new MissingRecordError('The push token did not come', { cause }) : cause
}

async function archive({ devices }: ApiClient): Promise<void> {
  try {
    const clientId = await ClientIdStore.getId()
    await registering
    const { data } = await devices.list({ clientId, status: DeviceStatus.Active })
    await Promise.all(data.map(({ id }) => devices.patch(id, { status: DeviceStatus.Inactive })))
  } catch (error) {
    Logger.error('Error while archiving device', { error })
  }
}
