import { expect, type BrowserContext, type Page } from '@playwright/test'

import type { AppServer } from './appServer'
import type { Screen } from './screens/screens'
import { startTs } from './startTime'
import type { Fault } from '../sandbox/core/faults'
import type { LogEntry } from '../sandbox/core/platform'
import type { Message } from '../sandbox/core/World'
import type { DispatchRules } from '../sandbox/rides/dispatchRules'
import type { BusRun } from '../sandbox/transit/trips'
import type { WorldName } from '../sandbox/worlds'

type Start = {
  world?: WorldName
  path?: string
  /** Where the rider stands, by default in the middle of the town; null: the app may not know. */
  location?: { latitude: number; longitude: number } | null
  /** Changes to the edition's configuration; a key that is undefined is missing from it. */
  configuration?: Record<string, unknown>
}

const town = { latitude: 45.36, longitude: -74.2 }

/** The app in the browser, with a world of its own behind it. */
export class AppUnderTest {
  constructor(
    private readonly page: Page,
    private readonly context: BrowserContext,
    private readonly server: AppServer,
  ) {}

  async open({ world = 'town', path = '/', location = town, configuration = {} }: Start = {}) {
    await this.server.start(world, configuration)
    if (location) {
      await this.context.grantPermissions(['geolocation'])
      await this.context.setGeolocation(location)
    }
    await this.page.clock.install({ time: startTs * 1000 })
    // The browser tells of positions by the machine's clock, to which they would look months old.
    await this.page.addInitScript(() =>
      Object.defineProperty(GeolocationPosition.prototype, 'timestamp', { get: () => Date.now() }),
    )
    await this.page.goto(this.server.url + path)
  }

  /** Opens the app with Robin signed in, who is known in every world. */
  async openSignedIn({ path = '/', ...start }: Start = {}) {
    if (!this.server.login) await this.signInByLink(start)
    await this.context.setStorageState(this.server.login!)
    await this.open({ ...start, path })
    await this.untilAskedFor('/v1/requests')
  }

  private async signInByLink(start: Start) {
    await this.server.start(start.world ?? 'town', {})
    const { pathname, search } = new URL(await this.signInLink())
    await this.open({ ...start, path: pathname + search })
    await this.untilAskedFor('/v1/users/me/permissions')
    // A notice to accept may already lie over home.
    await this.page.waitForURL(({ pathname: path }) => /^\/($|modals\/)/.test(path))
    this.server.login = await this.context.storageState()
  }

  /** Opens a screen by its address and waits for all that it shows. */
  async openScreen({ world, path, isSignedOut = false, location, goOn }: Screen) {
    await (isSignedOut
      ? this.open({ world, path, location })
      : this.openSignedIn({ world, path, location }))
    await goOn?.(this.page)
    await this.page.waitForLoadState('networkidle')
  }

  /** A link that signs Robin in without a code. */
  async signInLink() {
    return (await this.server.ask<{ url: string }>('GET', 'sign-in-link')).url
  }

  /** An address is right from the start; who is there is known later. */
  private async untilAskedFor(path: string) {
    const paths = async () => (await this.requests()).map((request) => request.path)
    await expect.poll(paths).toContain(path)
  }

  /** Moves the time of the app and of the platform together. */
  async advance(seconds: number) {
    await this.server.ask('POST', 'clock', { advanceSeconds: seconds })
    await this.page.clock.fastForward(seconds * 1000)
  }

  /** Spoils the platform's next answers; the path is as in `requests`, `*` stands for one segment. */
  spoil(fault: Fault) {
    return this.server.ask('POST', 'faults', fault)
  }

  mend() {
    return this.server.ask('DELETE', 'faults')
  }

  /** Changes how the platform offers and matches rides, of the service with that name or of all. */
  dispatch(rules: Partial<DispatchRules> & { service?: string }) {
    return this.server.ask('POST', 'dispatch', rules)
  }

  /** The platform hears only so much later of what riders do at the card processor. */
  delayCardProcessor(lateSeconds: number) {
    return this.server.ask('POST', 'card-processor', { lateSeconds })
  }

  /** Makes all buses late, or cancels them. */
  runBuses(run: BusRun) {
    return this.server.ask('POST', 'buses', run)
  }

  /** What the app has asked the platform since it was opened. */
  requests() {
    return this.server.ask<LogEntry[]>('GET', 'log')
  }

  async lastCode() {
    const messages = await this.server.ask<Message[]>('GET', 'messages')
    return messages.findLast(({ code }) => code)?.code
  }
}
