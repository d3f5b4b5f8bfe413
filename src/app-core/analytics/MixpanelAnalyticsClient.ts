import { hardware } from '@/device/hardware'

import { getScreenProperties, getSuperProperties, type Properties } from './superProperties'
import { toSnakeCase } from './toSnakeCase'

type Event = { name: string; properties: Properties }

type ClientOptions = {
  /** Address of the analytics service. */
  endpoint: string
  /** The project's token there; it lets events in and nothing out. */
  token: string
  getClientId: () => Promise<string>
}

/** Sends events to the analytics service. One that doesn't arrive is lost: nobody waits for it. */
export class MixpanelAnalyticsClient {
  private readonly endpoint: string
  private readonly queue: Event[] = []
  private properties: Properties
  private ready = false

  constructor({ endpoint, token, getClientId }: ClientOptions) {
    this.endpoint = endpoint
    this.properties = getSuperProperties(token)
    Promise.all([getClientId(), hardware.getUserAgent()]).then(
      ([distinct_id, user_agent]) => {
        Object.assign(this.properties, { distinct_id, user_agent }, getScreenProperties())
        this.ready = true
        this.flush()
      },
      // Without its id the service would count them as another install's, so nothing is sent.
      () => undefined,
    )
  }

  track(name: string, properties: Properties) {
    this.queue.push({ name, properties })
    this.flush()
  }

  /** The newest goes first. */
  flush() {
    while (this.ready && this.queue.length > 0) this.pushEvent(this.queue.pop()!)
  }

  pushEvent({ name, properties }: Event) {
    const told = Object.entries(properties).map(([key, value]) => [toSnakeCase(key), value])
    const body = JSON.stringify({
      event: toSnakeCase(name),
      properties: { ...this.properties, ...Object.fromEntries(told) },
    })
    const data = btoa(String.fromCharCode(...new TextEncoder().encode(body)))
    // The service forbids pages to read its answer ("no-cors"); the app doesn't need it.
    fetch(`${this.endpoint}/track/?data=${encodeURIComponent(data)}`, { mode: 'no-cors' }).catch(
      () => undefined,
    )
  }
}
