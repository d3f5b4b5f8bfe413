import { isLoginRefused } from '../clients/failures'
import { isRecord, isText } from '../persistence/savedValues'

/** An organisation that the rider has signed in to on this device. */
export type OrgLoginData = {
  organizationId: string
  /** End of the token's validity in Unix seconds. */
  expires?: number
  userOrgToken: string
}

type TokenPayload = Omit<OrgLoginData, 'userOrgToken'>

/** What a signed web token says; the signature is the platform's business. */
export function parseJwt(token: string): TokenPayload {
  const [, payload = ''] = token.split('.')
  return JSON.parse(atob(payload.replaceAll('-', '+').replaceAll('_', '/')))
}

export const isLogin = (saved: unknown): saved is OrgLoginData =>
  isRecord<OrgLoginData>(saved) && isText(saved.organizationId) && isText(saved.userOrgToken)

/** Signing in again replaces the organisation's older login, whose token the platform may refuse. */
export function addLogin(logins: readonly OrgLoginData[], userOrgToken: string): OrgLoginData[] {
  const { organizationId, expires } = parseJwt(userOrgToken)
  return [
    ...logins.filter((login) => login.organizationId !== organizationId),
    { organizationId, expires, userOrgToken },
  ]
}

const hasExpired = ({ expires }: OrgLoginData, nowTs: number) =>
  Boolean(expires && expires <= nowTs)

/**
 * The logins that are certainly of no more use. One whose server doesn't answer, or has trouble of
 * its own, is kept: an outage must sign nobody out.
 */
export async function findDeadLogins(
  logins: readonly OrgLoginData[],
  nowTs: number,
  tryLogin: (login: OrgLoginData) => Promise<unknown>,
): Promise<OrgLoginData[]> {
  const isDead = await Promise.all(
    logins.map(
      async (login) =>
        hasExpired(login, nowTs) || tryLogin(login).then(() => false, isLoginRefused),
    ),
  )
  return logins.filter((_login, index) => isDead[index])
}
