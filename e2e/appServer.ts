/*
 * Starts a sandbox that also serves the built app, and returns it together with the means to steer
 * it. `start` sets the page's configuration and then asks for a fresh world, while `ask` carries
 * each command to the sandbox.
 */
import type { BrowserContext } from '@playwright/test'
import path from 'node:path'

import { startTs } from './startTime'
import edition from '../editions'
import { startSandbox } from '../sandbox'
import { ConformanceWatch } from '../sandbox/conformance/ConformanceWatch'
import { appPage, type PageConfiguration } from '../sandbox/page/appPage'
import { sandboxSettings } from '../sandbox/page/sandboxSettings'
import type { WorldName } from '../sandbox/worlds'

type Login = Awaited<ReturnType<BrowserContext['storageState']>>

const builtApp = path.resolve(__dirname, '../dist/web')

/** The built app and its sandbox on a port of their own, steered as a person would. */
export async function startAppServer() {
  // `appPage` gets a function that reads this variable, so `start` can replace the configuration
  // while the server runs.
  let configuration: PageConfiguration = {}
  const watch = new ConformanceWatch()
  const sandbox = await startSandbox({
    port: 0,
    page: appPage(builtApp, () => configuration),
    onExchange: watch.onExchange,
  })

  async function ask<Reply = unknown>(method: string, address: string, body?: object) {
    const response = await fetch(`${sandbox.url}/sandbox/${address}`, {
      method,
      body: body && JSON.stringify(body),
    })
    const text = await response.text()
    // The sandbox's own answer goes into the error, so a failed test shows the reason.
    if (!response.ok) throw new Error(`${method} ${address}: ${response.status} ${text}`)
    // Some commands answer with no body, which `JSON.parse` would reject.
    return (text ? JSON.parse(text) : undefined) as Reply
  }

  return {
    ...sandbox,
    ask,
    /** What the app keeps of Robin's sign-in, once a test has signed in. */
    login: undefined as Login | undefined,
    expectNoDrift: () => watch.expectNoDrift(),
    start(world: WorldName, changes: PageConfiguration) {
      // Later spreads win: a test's changes override the edition, which overrides the sandbox
      // settings.
      configuration = { ...sandboxSettings(sandbox.url), ...edition.configuration, ...changes }
      return ask('POST', `worlds/${world}`, { startTs })
    },
  }
}

export type AppServer = Awaited<ReturnType<typeof startAppServer>>
