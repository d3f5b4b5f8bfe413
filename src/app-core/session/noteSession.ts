import { connection } from '../clients/connection'

/**
 * Notes whose session it is, and tells later whether it still is. Whoever writes what a server
 * answered asks first: after a sign-out the answer belongs to somebody else.
 *
 *     const isSameSession = noteSession()
 *     const rows = await load()
 *     if (isSameSession()) this.setRows(rows)
 */
export function noteSession(): () => boolean {
  const { userOrgToken } = connection
  return () => connection.userOrgToken === userOrgToken
}
