import { secureStore } from '@/device/secure-store'

import type { OrgLoginData } from './loginList'
import { deviceRecords } from '../persistence/deviceRecords'
import type { RecordStorage, StoredFields } from '../persistence/types'

type Tokens = Map<string, string>
type SavedLogin = Omit<OrgLoginData, 'userOrgToken'> & { userOrgToken?: string }

export const currentTokenKey = 'AuthenticatorStore.userOrgToken'
/** The secure store takes no other characters in its keys. */
const loginTokenKey = (organizationId: string) =>
  `AuthenticatorStore.login.${organizationId.replace(/[^\w.-]/g, '_')}`

/** The tokens as the secure store holds them, so that only what has changed is written. */
let tokensOnDevice: Tokens = new Map()

/** The session's record without its tokens, which lie in the secure store, one to a key. */
export const sessionRecords: RecordStorage = {
  async read(name) {
    const record = await deviceRecords.read(name)
    return record && joinTokens(record)
  },

  async write(name, fields) {
    const { record, tokens } = splitTokens(fields)
    for (const [key, token] of tokens) {
      if (tokensOnDevice.get(key) !== token) await secureStore.write(key, token)
    }
    await deviceRecords.write(name, record)
    for (const key of tokensOnDevice.keys()) {
      if (!tokens.has(key)) await secureStore.remove(key)
    }
    tokensOnDevice = tokens
  },
}

function splitTokens(fields: StoredFields): { record: StoredFields; tokens: Tokens } {
  const logins = fields.orgLoginDataList as OrgLoginData[]
  const tokens: Tokens = new Map(
    logins.map(({ organizationId, userOrgToken }) => [loginTokenKey(organizationId), userOrgToken]),
  )
  if (fields.userOrgToken) tokens.set(currentTokenKey, fields.userOrgToken as string)
  return {
    record: {
      ...fields,
      userOrgToken: undefined,
      orgLoginDataList: logins.map((login) => ({ ...login, userOrgToken: undefined })),
    },
    tokens,
  }
}

/** Older versions of the app left the tokens in the record; these move at the next write. */
async function joinTokens(record: StoredFields): Promise<StoredFields> {
  const saved = Array.isArray(record.orgLoginDataList) ? record.orgLoginDataList : []
  const logins = await Promise.all(
    saved.map(async (login: SavedLogin) => ({
      ...login,
      userOrgToken: login.userOrgToken ?? (await readToken(loginTokenKey(login.organizationId))),
    })),
  )
  return {
    ...record,
    userOrgToken: record.userOrgToken ?? (await readToken(currentTokenKey)) ?? null,
    orgLoginDataList: logins.filter((login) => login.userOrgToken),
  }
}

async function readToken(key: string): Promise<string | undefined> {
  const token = await secureStore.read(key)
  if (token === null) return undefined
  tokensOnDevice.set(key, token)
  return token
}
