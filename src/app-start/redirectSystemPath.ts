import { DeepLinkHelper } from '@/app-core/links/DeepLinkHelper'
import { Logger } from '@/app-core/logging/Logger'

/** The route that opens for an address which the phone hands to the app. */
export function redirectSystemPath({ path }: { path: string; initial: boolean }): string {
  try {
    return DeepLinkHelper.processNativeIntent(path) ?? path
  } catch (error) {
    Logger.warn('Error while handling native intent', { error })
    return '/'
  }
}
