import type { OpenInAppBrowser } from './types'

export const openInAppBrowser: OpenInAppBrowser = async (address) => {
  window.open(address, '_blank', 'noopener,noreferrer')
}
