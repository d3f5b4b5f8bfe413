import { keyValueStore } from '../key-value-store'
import { randomId } from '../random-id'
import type { PushService } from './types'

const tokenKey = 'browser-build-only.push-token'

/**
 * No service reaches the browser build. It registers all the same, under a token of its own, so that
 * what a phone tells the platform can be tried.
 */
export const pushService: PushService = {
  isSupported: true,
  isPermitted: async () => true,
  requestPermission: async () => true,

  async getToken() {
    const known = await keyValueStore.read(tokenKey)
    if (known) return known
    const token = `BrowserPushToken[${randomId()}]`
    await keyValueStore.write(tokenKey, token)
    return token
  },

  showWhileOpen: () => undefined,
}
