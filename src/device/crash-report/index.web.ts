/*
 * Reports crashes from the browser through a Sentry client that is loaded only when `init` is
 * called. The other calls go through the promise of that client, so callers never wait for it.
 */
import { toHint } from './toHint'
import type { CrashReporter } from './types'
import { withoutQueries } from './withoutQueries'

type Client = typeof import('@sentry/browser')

/**
 * Undefined until `init`, and calls made before that are dropped, not queued.
 */
let client: Promise<Client> | undefined

/** Entries made before the client has loaded wait for it, in their order. */
const withClient = (use: (client: Client) => void) => void client?.then(use)

export const crashReporter: CrashReporter = {
  init({ tags, ...options }) {
    client = import('@sentry/browser').then((loaded) => {
      // Initialised inside the chain, so waiting entries meet a client that is already set up.
      loaded.init({ ...options, ...withoutQueries, initialScope: { tags } })
      return loaded
    })
    client.catch(() => undefined)
  },
  setUser: (user) => withClient(({ setUser }) => setUser(user)),
  captureException: (error, context) =>
    withClient(({ captureException }) => captureException(error, toHint(context))),
  captureMessage: (message, context) =>
    withClient(({ captureMessage }) => captureMessage(message, context)),
  followNavigation: () => undefined,
}
