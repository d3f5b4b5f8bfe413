import { makeAutoObservable } from 'mobx'
import { AppState } from 'react-native'

import { Time } from '@quillon/time/Time'

import { ClientBuilderHelper } from '../clients/ClientBuilderHelper'
import { pauseAfter } from '../poller/patience'
import { isWorthAnotherTry } from '../queries/queryClient'

const second = 1000
/** A probe answers soon or not at all. */
const probeSeconds = 10
/** For so long after an answered probe, nobody asks again because of a lost call. */
const trustedMilliseconds = 15 * second

/** Whether the platform can be reached. Once it can't, it is asked ever more rarely until it answers. */
export class ApiStoreClass {
  readonly name = 'ApiStore'
  readonly retryInterval = 5
  connected = true
  /** Until the next probe; 0 while none is due. */
  secondsUntilRetry = 0
  /** How many answers were lost though the platform could be reached. */
  lostAnswers = 0
  private retryTimeout: ReturnType<typeof setTimeout> | null = null
  private probe?: Promise<boolean>
  private probeAnsweredAt = -Infinity
  /** In a row. */
  private lostProbes = 0

  constructor() {
    makeAutoObservable<this, 'retryTimeout' | 'probe' | 'probeAnsweredAt' | 'lostProbes'>(this, {
      name: false,
      retryInterval: false,
      retryTimeout: false,
      probe: false,
      probeAnsweredAt: false,
      lostProbes: false,
    })
  }

  /**
   * A call got no answer, or one that isn't the platform's. That may be so at this address alone, or have
   * passed: the platform is asked before riders are told of an outage.
   */
  async handleMissingAnswer() {
    if (!this.isOutageNews()) return
    const isTrusted = Date.now() - this.probeAnsweredAt < trustedMilliseconds
    if (isTrusted || (await this.isReachable())) this.noteLostAnswer()
    else this.handleNetworkError()
  }

  private noteLostAnswer() {
    this.lostAnswers += 1
  }

  handleNetworkError() {
    if (!this.isOutageNews()) return
    this.connected = false
    this.scheduleRetry()
  }

  /** In the background a lost call is no sign of an outage: the system cuts connections there. */
  private isOutageNews() {
    return this.connected && AppState.currentState === 'active'
  }

  handleNetworkSuccess() {
    this.secondsUntilRetry = 0
    this.connected = true
    this.cancelTick()
  }

  scheduleRetry() {
    this.secondsUntilRetry = Math.max(this.retryInterval, pauseAfter(this.lostProbes) / second)
    this.scheduleTick()
  }

  /** The line is back, or the rider is: they don't wait for the end of a long pause. */
  async retryNow() {
    this.lostProbes = 0
    if (!this.connected) await this.checkConnection()
  }

  async tickRetry() {
    this.secondsUntilRetry = Math.max(0, this.secondsUntilRetry - 1)
    if (this.secondsUntilRetry > 0) this.scheduleTick()
    else await this.checkConnection()
  }

  async checkConnection() {
    // Nobody waits for the answer while the app is in the background.
    if (AppState.currentState === 'background') return this.scheduleRetry()
    if (await this.isReachable()) this.handleNetworkSuccess()
    else this.scheduleRetry()
  }

  /** Asks once for all who want to know. */
  private isReachable(): Promise<boolean> {
    this.probe ??= askPlatform().then((hasAnswered) => {
      this.probe = undefined
      this.lostProbes = hasAnswered ? 0 : this.lostProbes + 1
      if (hasAnswered) this.probeAnsweredAt = Date.now()
      return hasAnswered
    })
    return this.probe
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

async function askPlatform(): Promise<boolean> {
  // The probe only asks whether anything answers, so a refused login must not sign the rider out.
  const agent = ClientBuilderHelper.buildAgent({
    basePath: '',
    timeoutSeconds: probeSeconds,
    isWatched: false,
  })
  agent.defaults.validateStatus = (status) => status < 500
  try {
    await agent.get('', { params: { unique_key: Time.getNowTs() } }).catch((error) => {
      if (!isWorthAnotherTry(error)) throw error
      // There may be nothing at the host's own address, or what browsers hide from the app. And a page could
      // be anybody's, such as a hotel's.
      return agent.get('v1/users/me/permissions')
    })
    return true
  } catch {
    return false
  }
}

export const ApiStore = new ApiStoreClass()
