import { haptics } from '@/device/haptics'
import { ImpactStyle, type NotificationType } from '@/device/haptics/types'

/** The one way to the device's haptics. */
export class HapticsHelper {
  static canUseHaptics = true

  static async impactAsync(style: ImpactStyle = ImpactStyle.Light) {
    if (this.canUseHaptics) await haptics.impactAsync(style)
  }

  static async notificationAsync(type: NotificationType) {
    if (this.canUseHaptics) await haptics.notificationAsync(type)
  }

  static async selectionAsync() {
    if (this.canUseHaptics) await haptics.selectionAsync()
  }

  /** For feedback beside an action, which must not fail with it. */
  static impact(style?: ImpactStyle | null) {
    if (style) this.impactAsync(style).catch(() => undefined)
  }
}
