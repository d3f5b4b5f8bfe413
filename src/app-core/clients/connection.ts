import { observable } from 'mobx'

type Connection = {
  /** API host of the current organisation's region. */
  regionalHost: string | null
  /** Bearer token of the current organisation. */
  userOrgToken: string | null
}

/**
 * Where and as whom the app calls its servers. The session writes it and the client builders read
 * it; that way the session can be served by the clients that speak for it.
 */
export const connection = observable<Connection>({ regionalHost: null, userOrgToken: null })
