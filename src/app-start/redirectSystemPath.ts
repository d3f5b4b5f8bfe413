import { DeepLinkHelper } from '@/app-core/links/DeepLinkHelper'
import { Logger } from '@/app-core/logging/Logger'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

/** Opening these ends the present session, which is not for an address to do. */
const signInAddress = /^([\w+.-]+:\/)?\/+(select-organization|auth)(?=[/?#]|$)/

/** The route that opens for an address which the phone hands to the app. */
export function redirectSystemPath({ path }: { path: string; initial: boolean }): string {
  try {
    const target = DeepLinkHelper.processNativeIntent(path) ?? path
    return AuthenticatorHelper.isAuthenticated() && signInAddress.test(target) ? '/' : target
  } catch (error) {
    Logger.warn('Error while handling native intent', { error })
    return '/'
  }
}
