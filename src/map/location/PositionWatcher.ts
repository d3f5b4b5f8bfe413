import { DEFAULT_LOCATION_OPTIONS, LocationStore } from '@/app-core/location/LocationStore'
import { Logger } from '@/app-core/logging/Logger'
import { deviceLocation } from '@/device/location'
import type { DevicePosition, PositionPrecision } from '@/device/location/types'

const maxAttempts = 15

/** Keeps at most one watch of the device's position, and begins it anew when it fails. */
export class PositionWatcher {
  private isWanted = false
  /** The watch that is starting or running; news of any other comes too late. */
  private watch?: object
  private endWatch?: () => void
  private retry?: ReturnType<typeof setTimeout>
  /** In a row, since the last position. */
  private failures = 0

  private onPosition?: (position: DevicePosition) => void
  private options = DEFAULT_LOCATION_OPTIONS

  /** New options count from the next start on. */
  setUp(options: PositionPrecision, onPosition?: (position: DevicePosition) => void) {
    this.options = options
    this.onPosition = onPosition
  }

  evaluate(isWanted: boolean) {
    this.stop()
    this.isWanted = isWanted
    if (!isWanted) this.failures = 0
    else if (this.failures < maxAttempts) void this.start()
    else Logger.warn('Location fetch failed', { extra: { maxAttempts } })
  }

  /** A start that fails is not repeated by itself, so this is called when things may have changed. */
  ensureRunning() {
    const isIdle = !this.watch && !this.retry
    if (this.isWanted && isIdle && this.failures < maxAttempts) void this.start()
  }

  stop() {
    clearTimeout(this.retry)
    const end = this.endWatch
    this.retry = this.watch = this.endWatch = undefined
    if (end) this.end(end)
  }

  private async start() {
    const watch = (this.watch = {})
    try {
      const end = await deviceLocation.watchPosition(
        this.options,
        (position) => {
          if (this.watch !== watch) return
          this.failures = 0
          this.onPosition?.(position)
        },
        (error) => void this.recover(watch, error),
      )
      if (this.watch === watch) this.endWatch = end
      else this.end(end)
    } catch (error) {
      Logger.info('Failed to start watching position', { error })
      if (this.watch !== watch) return
      this.watch = undefined
      this.failures += 1
    }
  }

  private async recover(watch: object, error: unknown) {
    if (this.watch !== watch) return
    this.stop()
    this.failures += 1
    await LocationStore.verifyPermissionsAndLocationServices()
    if (!LocationStore.canShowCurrentLocation) {
      Logger.info('Failed to watch position', { error })
    } else if (this.isWanted && !this.watch) {
      this.retry = setTimeout(() => this.evaluate(this.isWanted), this.options.timeInterval)
    }
  }

  private end(end: () => void) {
    try {
      end()
    } catch (error) {
      Logger.error('Failed to remove location watcher subscription', { error })
    }
  }
}
