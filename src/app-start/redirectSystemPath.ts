import { DeepLinkHelper } from '@/app-core/links/DeepLinkHelper'
import { Logger } from '@/app-core/logging/Logger'
import { opensSignIn } from '@/app-core/routing/addresses'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

/** The route that opens for an address which the phone hands to the app. */
export function redirectSystemPath({ path }: { path: string; initial: boolean }): string {
  try {
    const target = DeepLinkHelper.processNativeIntent(path) ?? path
    return AuthenticatorHelper.isAuthenticated() && opensSignIn(target) ? '/' : target
  } catch (error) {
    Logger.warn('Error while handling native intent', { error })
    return '/'
  }
}
