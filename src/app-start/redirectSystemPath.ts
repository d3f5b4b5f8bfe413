import { DeepLinkHelper } from '@/app-core/links/DeepLinkHelper'
import { FirstAddress } from '@/app-core/links/FirstAddress'
import { Logger } from '@/app-core/logging/Logger'
import { opensSignIn } from '@/app-core/routing/addresses'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { isReturnAddress } from '@/device/payment-sheet/returnAddress'
import { OsType, platformKind } from '@/device/platform-kind'

type Intent = { path: string; initial: boolean }

/** The route that opens for an address which the phone hands to the app, if one does. */
export function redirectSystemPath({ path, initial }: Intent): Promise<string> | string | null {
  if (isReturnAddress(path)) return initial ? '/' : null
  return initial && platformKind === OsType.Android ? redirectFirst(path) : redirect(path)
}

async function redirectFirst(path: string): Promise<string> {
  if (await FirstAddress.isRepeated(path)) return '/'
  return redirect(path, () => void FirstAddress.note(path))
}

function redirect(path: string, onActedOn?: () => void): string {
  try {
    const route = DeepLinkHelper.processNativeIntent(path, onActedOn)
    if (route === null) onActedOn?.()
    const target = route ?? path
    return AuthenticatorHelper.isAuthenticated() && opensSignIn(target) ? '/' : target
  } catch (error) {
    Logger.warn('Error while handling native intent', { error })
    return '/'
  }
}
