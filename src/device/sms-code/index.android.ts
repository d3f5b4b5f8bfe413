import { getHash, removeListener, requestHint, startOtpListener } from 'react-native-otp-verify'

import type { SmsCodeService } from './types'

export const smsCodeService: SmsCodeService = {
  isSupported: true,
  getAppHashes: getHash,
  async listen(onMessage) {
    const subscription = await startOtpListener(onMessage)
    return {
      remove() {
        subscription.remove()
        removeListener()
      },
    }
  },
  askForOwnNumber: requestHint,
}
