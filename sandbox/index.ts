import { serve } from '@hono/node-server'
import type { Server } from 'node:http'

import { platformAnswers } from './answers'
import { controlAnswers, type WorldStart } from './control'
import { Faults } from './core/faults'
import { buildApp, type Exchange, type LogEntry, type PageHandler } from './core/platform'
import type { Message } from './core/World'
import { outsideServices } from './outside'
import { buildWorld, LINK_BASE, type WorldName } from './worlds'

export type SandboxOptions = {
  world?: WorldName
  /** The same seed gives the same ids and codes. */
  seed?: string
  mobileAppId?: string
  /** What the app takes links of the older form to begin with. */
  linkBase?: string
  /** Answers every GET outside "/v1/" and "/sandbox/", as a rule with the built app's files. */
  page?: PageHandler
  /** Told of every text that a rider is sent, such as a sign-in code. */
  onMessage?: (message: Message) => void
  /** Told of every request to the platform and its answer, unless a fault struck. */
  onExchange?: (exchange: Exchange) => Promise<void>
}

/** The platform's stand-in as a web application that needs no port. */
export function createSandbox({
  world: firstWorld = 'town',
  seed,
  mobileAppId,
  linkBase = LINK_BASE,
  page,
  onMessage,
  onExchange,
}: SandboxOptions = {}) {
  const build = (name: WorldName, start?: WorldStart) =>
    buildWorld(name, { seed, mobileAppId, onMessage, ...start })
  const faults = new Faults()
  const log: LogEntry[] = []
  let world = build(firstWorld)

  const start = (name: WorldName, worldStart?: WorldStart) => {
    world = build(name, worldStart)
    faults.clear()
    log.length = 0
  }
  const app = buildApp({
    platform: platformAnswers,
    control: [...controlAnswers({ start, faults, log, linkBase }), ...outsideServices],
    world: () => world,
    faults,
    log,
    page,
    onExchange,
  })
  return { app, fetch: app.fetch, start, getWorld: () => world }
}

/** Serves the sandbox on the loopback address. A taken port rejects with the code EADDRINUSE. */
export function startSandbox({
  port,
  ...options
}: SandboxOptions & { port: number }): Promise<RunningSandbox> {
  const { fetch } = createSandbox(options)
  return new Promise((resolve, reject) => {
    const server = serve({ fetch, port, hostname: '127.0.0.1' }, (address) => {
      resolve({
        url: `http://localhost:${address.port}`,
        port: address.port,
        close: () => close(server as Server),
      })
    })
    server.once('error', reject)
  })
}

export type RunningSandbox = { url: string; port: number; close: () => Promise<void> }

/** Ends answers that hang as well, which would keep the server open. */
function close(server: Server): Promise<void> {
  return new Promise((resolve, reject) => {
    server.close((error) => (error ? reject(error) : resolve()))
    server.closeAllConnections()
  })
}
