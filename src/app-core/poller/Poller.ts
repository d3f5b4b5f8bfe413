import { AppState } from 'react-native'

import { pauseAfter } from './patience'
import { Logger } from '../logging/Logger'

/** Gets the milliseconds that polling has run, so that a caller can act on every n-th run. */
type PollerCallback = (timeRunning: number) => unknown

/**
 * Repeats asynchronous work with a pause between the end of one run and the start of the next. Runs
 * that fall due while the app is in the background are left out: nobody sees what they would fetch. While
 * runs fail, the pause grows.
 */
export class Poller {
  private timer?: ReturnType<typeof setTimeout>
  private timeoutMs?: number
  // Replaced by a reset, so that a run which the reset overtakes counts for nothing.
  private timeRunning = { ms: 0 }
  /** In a row. */
  private failures = 0

  constructor(private readonly callback: PollerCallback) {}

  /** Also while a run is under way. */
  get isRunning() {
    return this.timer !== undefined
  }

  start(timeoutMs: number, immediate = false) {
    this.timeoutMs = timeoutMs
    this.failures = 0
    this.pollIn(immediate ? 0 : timeoutMs)
  }

  stop() {
    clearTimeout(this.timer)
    this.timer = undefined
  }

  reset() {
    this.stop()
    this.timeRunning = { ms: 0 }
  }

  /** For a caller that has just learned elsewhere what the next run would fetch, or failed to. */
  postpone({ hasFailed = false } = {}) {
    if (!this.isRunning) return
    this.count(hasFailed)
    // Longer than usual: whoever brings the news every so often comes first with the next, too.
    this.pollIn(this.pauseMs * 1.5)
  }

  /** Runs at once, and goes on polling if it did before. */
  async resume() {
    await this.callback(this.timeRunning.ms)
    if (this.timeoutMs) this.start(this.timeoutMs)
  }

  async poll() {
    if (AppState.currentState !== 'background') await this.run()
    if (this.isRunning) this.pollIn(this.pauseMs)
  }

  private get pauseMs() {
    const { timeoutMs = 0, failures } = this
    return failures ? Math.max(timeoutMs, pauseAfter(failures)) : timeoutMs
  }

  private pollIn(milliseconds: number) {
    this.stop()
    this.timer = setTimeout(() => void this.poll(), milliseconds)
  }

  private count(hasFailed: boolean) {
    this.failures = hasFailed ? this.failures + 1 : 0
  }

  private async run() {
    const { timeRunning, timeoutMs = 0 } = this
    try {
      await this.callback(timeRunning.ms)
      this.count(false)
      timeRunning.ms += timeoutMs
    } catch (error) {
      this.count(true)
      Logger.error('Failed to execute callback in poller', { error })
    }
  }
}
