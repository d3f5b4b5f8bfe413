import { pageAddress } from '@/device/page-address'

import {
  findLegacyLink,
  LegacyDeepLinkType,
  parseLegacyLink,
  processUrlParams,
  type LegacyDeepLink,
} from './legacyLinks'
import { Logger } from '../logging/Logger'

/** Answers whether it has taken the link. */
export type DeepLinkHandler = (link: LegacyDeepLink) => Promise<boolean>

const firstRoutes = {
  [LegacyDeepLinkType.Login]: '/select-organization',
  [LegacyDeepLinkType.Estimate]: '/(map)/plan-trip',
  [LegacyDeepLinkType.Auth]: '/(map)',
}

let handlers: DeepLinkHandler[] = []
/** The link that no handler has taken yet. */
let pendingLegacyDeepLink: LegacyDeepLink | null = null

/** What `parse` gives. A malformed address is no link, and nothing to alarm anybody about. */
function parseOr<Result>(title: string, parse: () => Result | null): Result | null {
  try {
    return parse()
  } catch (error) {
    Logger.info(title, { error })
    return null
  }
}

/**
 * Recognises links of the older form and keeps the newest one until a handler takes it: a link often
 * arrives before there are screens that could act on it.
 */
export const DeepLinkHelper = {
  /** The route that opens for an address from the system, or null when it is no older link. */
  processNativeIntent(address: string): string | null {
    const link = DeepLinkHelper.processUrl(address)
    return link && DeepLinkHelper.buildRedirectUrl(link)
  },

  /** In the browser a link arrives as the page's address, which mustn't go on showing its token. */
  processWebUrl() {
    const route = DeepLinkHelper.processNativeIntent(pageAddress.read() ?? '')
    if (route) pageAddress.replace(route)
  },

  processUrl(address: string): LegacyDeepLink | null {
    const found = DeepLinkHelper.parseIntentUrl(address)
    const link = found ? DeepLinkHelper.parseUrl(found) : null
    if (link) {
      pendingLegacyDeepLink = link
      // A handler leads on from the link's first route, which the router opens just after this.
      setTimeout(() => {
        if (pendingLegacyDeepLink === link) void DeepLinkHelper.process()
      })
    }
    return link
  },

  parseIntentUrl: (address: string) =>
    parseOr('Failed to parse intent url', () => findLegacyLink(address)),

  processUrlParams,

  parseUrl: (link: string) =>
    parseOr('Error parsing legacy deep link', () => parseLegacyLink(link)),

  buildRedirectUrl: ({ type }: LegacyDeepLink): string => firstRoutes[type],

  /** Gives what removes the handler again. */
  addHandler(handler: DeepLinkHandler): () => void {
    handlers = [...handlers, handler]
    void DeepLinkHelper.process()
    return () => DeepLinkHelper.removeHandler(handler)
  },

  removeHandler(handler: DeepLinkHandler) {
    handlers = handlers.filter((each) => each !== handler)
  },

  getPending: () => pendingLegacyDeepLink,

  /** Offers a link, else the pending one, to the handlers in their order. Never fails. */
  async process(link = pendingLegacyDeepLink): Promise<void> {
    pendingLegacyDeepLink = link
    if (!link) return
    for (const handler of handlers) {
      try {
        if (await handler(link)) {
          // A newer link may have come meanwhile.
          if (pendingLegacyDeepLink === link) pendingLegacyDeepLink = null
          return
        }
      } catch (error) {
        Logger.info('Error in deep link handler', { error })
      }
    }
  },
}
