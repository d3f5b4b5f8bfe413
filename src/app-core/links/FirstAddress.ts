import { DAY } from '@quillon/time/units'

import { digest } from '@/device/digest'

import { Logger } from '../logging/Logger'
import { deviceRecords } from '../persistence/deviceRecords'
import { opensSignIn } from '../routing/addresses'

const name = 'FirstAddress'

/**
 * The address with which the app last began. Android gives it again to an app that it has ended since, and
 * nothing tells that from a new press. It may hold a login, so only its digest is kept.
 */
export const FirstAddress = {
  async note(address: string) {
    try {
      await deviceRecords.write(name, { digest: await digest(address), at: Date.now() })
    } catch (error) {
      Logger.warn('Failed to note the first address', { error })
    }
  },

  /**
   * Whether it was acted on already. Who presses the same trip's link another day means another trip; a
   * sign-in is never repeated unasked. While the app runs, every press counts anyway.
   */
  async isRepeated(address: string): Promise<boolean> {
    try {
      const noted = await deviceRecords.read(name)
      if (!noted || noted.digest !== (await digest(address))) return false
      return opensSignIn(address) || Date.now() - Number(noted.at) < DAY * 1000
    } catch (error) {
      Logger.warn('Failed to read the first address', { error })
      return false
    }
  },
}
