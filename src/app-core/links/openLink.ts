import { Linking } from 'react-native'

import { CustomLinkType } from '@quillon/api-client/vocabulary/customLink'

import { st } from '@/locales'

import { ErrorHelper } from '../errors/ErrorHelper'
import { Logger } from '../logging/Logger'
import { isWebPage } from '../routing/addresses'
import { WebViewHelper } from '../web-view/WebViewHelper'

const openers: Readonly<Record<CustomLinkType, (value: string) => Promise<void>>> = {
  async [CustomLinkType.WebUrl](uri) {
    if (!isWebPage(uri)) throw new Error(st.errors.errorOccurred())
    await WebViewHelper.handleLink({ uri })
  },
  [CustomLinkType.PhoneNumber]: (number) => Linking.openURL(`tel:${number}`),
  [CustomLinkType.EmailAddress]: (address) => Linking.openURL(`mailto:${address}`),
}

/** Opens what the organisation links to, or tells the rider that it can't be opened. */
export async function openLink(type: CustomLinkType, value: string): Promise<void> {
  try {
    await openers[type](value)
  } catch (error) {
    Logger.error('Failed to open a link', { error })
    ErrorHelper.displayErrorAlert(error)
  }
}
