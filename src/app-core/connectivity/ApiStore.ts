import { makeAutoObservable } from 'mobx'
import { AppState } from 'react-native'

import { Time } from '@quillon/time/Time'

import { ClientBuilderHelper } from '../clients/ClientBuilderHelper'

const second = 1000
/** A probe answers soon or not at all. */
const probeSeconds = 10

/**
 * Whether the platform can be reached. After a failed call it is asked again and again until it
 * answers.
 */
export class ApiStoreClass {
  readonly name = 'ApiStore'
  readonly retryInterval = 5
  connected = true
  /** Until the next probe; 0 while none is due. */
  secondsUntilRetry = 0
  private retryTimeout: ReturnType<typeof setTimeout> | null = null

  constructor() {
    makeAutoObservable<this, 'retryTimeout'>(this, {
      name: false,
      retryInterval: false,
      retryTimeout: false,
    })
  }

  /** A call got no answer. In the background that says little: the system cuts connections there. */
  handleNetworkError() {
    if (!this.connected || AppState.currentState !== 'active') return
    this.connected = false
    this.scheduleRetry()
  }

  handleNetworkSuccess() {
    this.secondsUntilRetry = 0
    this.connected = true
    this.cancelTick()
  }

  scheduleRetry() {
    this.secondsUntilRetry = this.retryInterval
    this.scheduleTick()
  }

  async tickRetry() {
    this.secondsUntilRetry = Math.max(0, this.secondsUntilRetry - 1)
    if (this.secondsUntilRetry > 0) this.scheduleTick()
    else await this.checkConnection()
  }

  async checkConnection() {
    // Nobody waits for the answer while the app is in the background.
    if (AppState.currentState === 'background') return this.scheduleRetry()
    // Neither a refused login nor its reset are the probe's business.
    const agent = ClientBuilderHelper.buildAgent({
      basePath: '',
      timeoutSeconds: probeSeconds,
      isWatched: false,
    })
    try {
      // Any answer will do, a page as well.
      await agent.get('', { params: { unique_key: Time.getNowTs() }, responseType: 'text' })
      this.handleNetworkSuccess()
    } catch {
      this.scheduleRetry()
    }
  }

  private scheduleTick() {
    this.cancelTick()
    this.retryTimeout = setTimeout(() => void this.tickRetry(), second)
  }

  private cancelTick() {
    if (this.retryTimeout) clearTimeout(this.retryTimeout)
    this.retryTimeout = null
  }
}

export const ApiStore = new ApiStoreClass()
