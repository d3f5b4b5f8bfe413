import { AppState } from 'react-native'

import { Logger } from '../logging/Logger'

/** Gets the milliseconds that polling has run, so that a caller can act on every n-th run. */
type PollerCallback = (timeRunning: number) => unknown

/**
 * Repeats asynchronous work with a pause between the end of one run and the start of the next. Runs
 * that fall due while the app is in the background are left out: nobody sees what they would fetch.
 */
export class Poller {
  private timer?: ReturnType<typeof setTimeout>
  private timeoutMs?: number
  // Replaced by a reset, so that a run which the reset overtakes counts for nothing.
  private timeRunning = { ms: 0 }

  constructor(private readonly callback: PollerCallback) {}

  /** Also while a run is under way. */
  get isRunning() {
    return this.timer !== undefined
  }

  start(timeoutMs: number, immediate = false) {
    this.stop()
    this.timeoutMs = timeoutMs
    this.timer = setTimeout(() => void this.poll(), immediate ? 0 : timeoutMs)
  }

  stop() {
    clearTimeout(this.timer)
    this.timer = undefined
  }

  reset() {
    this.stop()
    this.timeRunning = { ms: 0 }
  }

  /** For a caller that has just learned elsewhere what the next run would fetch. */
  postpone() {
    if (!this.isRunning || !this.timeoutMs) return
    this.stop()
    // Longer than usual: whoever brings the news every so often comes first with the next, too.
    this.timer = setTimeout(() => void this.poll(), this.timeoutMs * 1.5)
  }

  /** Runs at once, and goes on polling if it did before. */
  async resume() {
    await this.callback(this.timeRunning.ms)
    if (this.timeoutMs) this.start(this.timeoutMs)
  }

  async poll() {
    if (AppState.currentState !== 'background') await this.run()
    if (this.isRunning && this.timeoutMs) this.start(this.timeoutMs)
  }

  private async run() {
    const { timeRunning, timeoutMs = 0 } = this
    try {
      await this.callback(timeRunning.ms)
      timeRunning.ms += timeoutMs
    } catch (error) {
      Logger.error('Failed to execute callback in poller', { error })
    }
  }
}
