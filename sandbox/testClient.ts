import { ConformanceWatch } from './conformance/ConformanceWatch'
import { buildToken } from './core/session'
import { createSandbox, type SandboxOptions } from './index'

const watch = new ConformanceWatch()
afterEach(() => watch.expectNoDrift())

/** A sandbox without a port, and someone who asks it things: for tests. */
export function buildTestClient(options?: SandboxOptions) {
  const { app, getWorld, start } = createSandbox({ onExchange: watch.onExchange, ...options })
  let token: string | undefined

  return {
    app,
    start,
    getWorld,

    /** Signs the organisation's first rider in without a code. */
    signIn(agency = getWorld().agencies[0]!) {
      token = buildToken(getWorld(), agency, agency.riders.all[0]!)
    },

    useToken(other: string) {
      token = other
    },

    /** Asks as in `ask('GET /v1/services')`; answers with the status and the parsed body. */
    async ask(route: string, body?: unknown, host = 'localhost') {
      const [method, path] = route.split(' ')
      const response = await app.request(`http://${host}${path}`, {
        method,
        headers: token ? { Authorization: `Bearer ${token}` } : {},
        body: body instanceof FormData || body === undefined ? body : JSON.stringify(body),
      })
      const text = await response.text()
      return { status: response.status, body: text && JSON.parse(text) }
    },
  }
}
