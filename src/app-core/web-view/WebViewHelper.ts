import { CreatedInterface } from '@quillon/api-client/vocabulary/createdInterface'

import { openInAppBrowser } from '@/device/in-app-browser'
import { OsType, platformKind } from '@/device/platform-kind'

import { Logger } from '../logging/Logger'
import { isWebPage } from '../routing/addresses'

export const WebViewHelper = {
  /** Shows an outside page. Addresses come from servers and links, so anything else is refused. */
  async handleLink({ uri }: { uri: string }): Promise<void> {
    if (isWebPage(uri)) await openInAppBrowser(uri)
    else Logger.warn('Refused to open an address that is no safe web page')
  },

  /** What records created here are marked with, and what payment methods must be available to. */
  getCreatedInterface: (): CreatedInterface =>
    platformKind === OsType.Web ? CreatedInterface.RiderWeb : CreatedInterface.Rider,
}
