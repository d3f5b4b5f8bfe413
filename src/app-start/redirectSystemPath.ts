import { DeepLinkHelper } from '@/app-core/links/DeepLinkHelper'
import { Logger } from '@/app-core/logging/Logger'
import { opensSignIn } from '@/app-core/routing/addresses'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { isReturnAddress } from '@/device/payment-sheet/returnAddress'

type Intent = { path: string; initial: boolean }

/** The route that opens for an address which the phone hands to the app, if one does. */
export function redirectSystemPath({ path, initial }: Intent): string | null {
  try {
    if (isReturnAddress(path)) return initial ? '/' : null
    const target = DeepLinkHelper.processNativeIntent(path) ?? path
    return AuthenticatorHelper.isAuthenticated() && opensSignIn(target) ? '/' : target
  } catch (error) {
    Logger.warn('Error while handling native intent', { error })
    return '/'
  }
}
