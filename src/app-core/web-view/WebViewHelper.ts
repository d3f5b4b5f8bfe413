import { CreatedInterface } from '@quillon/api-client/vocabulary/createdInterface'

import { openInAppBrowser } from '@/device/in-app-browser'
import { OsType, platformKind } from '@/device/platform-kind'
import { st } from '@/locales'

import { ErrorHelper } from '../errors/ErrorHelper'
import { Logger } from '../logging/Logger'
import { toWebPage } from '../routing/addresses'

export const WebViewHelper = {
  /**
   * Shows an outside page, and tells the rider if that fails. Addresses come from servers and links,
   * so whatever is no safe web page is refused.
   */
  async handleLink({ uri }: { uri: string }): Promise<void> {
    try {
      const page = toWebPage(uri)
      if (!page) throw new Error('The address is no safe web page')
      await openInAppBrowser(page)
    } catch (error) {
      Logger.warn('Failed to open a page', { error })
      ErrorHelper.displayErrorAlert(st.errors.errorOccurred())
    }
  },

  /** What records created here are marked with, and what payment methods must be available to. */
  getCreatedInterface: (): CreatedInterface =>
    platformKind === OsType.Web ? CreatedInterface.RiderWeb : CreatedInterface.Rider,
}
