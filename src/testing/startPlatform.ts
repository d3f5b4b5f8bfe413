import axios from 'axios'

import { createSandbox, type SandboxOptions } from '../../sandbox'
import type { Fault } from '../../sandbox/core/faults'
import { buildToken } from '../../sandbox/core/session'

/** Lets the app's clients reach a sandbox of the test's own, without a port. */
export function startPlatform(options?: SandboxOptions) {
  const { fetch, getWorld } = createSandbox(options)
  const requests: string[] = []

  axios.defaults.adapter = 'fetch'
  Object.assign(axios.defaults, {
    env: {
      ...axios.defaults.env,
      Request,
      Response,
      fetch(request: Request) {
        const { host, pathname } = new URL(request.url)
        requests.push(`${request.method} ${host}${pathname}`)
        return fetch(request)
      },
    },
  })

  const steer = async (method: string, path: string, body?: object) => {
    const answer = await fetch(
      new Request(`http://localhost/sandbox/${path}`, { method, body: JSON.stringify(body) }),
    )
    if (!answer.ok) throw new Error(await answer.text())
  }
  return {
    getWorld,
    /** What the app has asked, in order. */
    requests,
    spoil: (fault: Fault) => steer('POST', 'faults', fault),
    mend: () => steer('DELETE', 'faults'),

    /** A token of the first rider of an organisation, counted from 0. */
    tokenOf(organization = 0) {
      const agency = getWorld().agencies[organization]!
      return buildToken(getWorld(), agency, agency.riders.all[0]!)
    },
  }
}
