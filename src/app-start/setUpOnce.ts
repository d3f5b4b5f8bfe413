import { FormerLogins } from '@/app-core/push/FormerLogins'
import { setupLongTimeoutWorkaround } from '@/device/long-timers'
import { pushService } from '@/device/push'

import { followOtherWindows } from './followOtherWindows'

let isSetUp = false

/** What must be done exactly once in the app's run. */
export function setUpOnce() {
  if (isSetUp) return
  isSetUp = true
  setupLongTimeoutWorkaround()
  pushService.showWhileOpen()
  void FormerLogins.settle()
  followOtherWindows()
}
