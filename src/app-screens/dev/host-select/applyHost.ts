import { HostStore } from '@/app-core/clients/HostStore'
import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Logger } from '@/app-core/logging/Logger'
import { routeDismiss } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

/** Moves to a host that knows this edition; any other leaves everything as it was. */
export async function applyHost(newHost: string) {
  const currentHost = HostStore.getHost()
  try {
    HostStore.setHost(newHost)
    await AuthenticatorHelper.fetchGlobalApp()
    AuthenticatorHelper.clearOrgLoginDataList()
    routeDismiss('/')
  } catch (error) {
    HostStore.setHost(currentHost)
    Logger.error('Error while setting host', { error, extra: { currentHost, newHost } })
    ErrorHelper.displayErrorAlert(error)
  }
}
