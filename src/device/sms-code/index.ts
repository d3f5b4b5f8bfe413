import type { SmsCodeService } from './types'

/** Other phones offer a code above the keyboard by themselves. */
export const smsCodeService: SmsCodeService = {
  isSupported: false,
  getAppHashes: async () => [],
  listen: async () => ({ remove: () => undefined }),
  askForOwnNumber: async () => null,
}
