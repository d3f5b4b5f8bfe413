import { connection } from '@/app-core/clients/connection'
import { deviceRecords } from '@/app-core/persistence/deviceRecords'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { currentTokenKey } from '@/app-core/session/sessionRecords'
import { pageAddress } from '@/device/page-address'
import { secureStore } from '@/device/secure-store'

/**
 * A browser's windows share one session. When another one has signed the rider out, or somebody else in,
 * this one begins anew: nothing that it holds is for whoever looks at it now.
 */
export function followOtherWindows() {
  deviceRecords.watch?.(AuthenticatorHelper.name, () => void follow())
  secureStore.watch?.(currentTokenKey, () => void follow())
}

async function follow() {
  const token = await secureStore.read(currentTokenKey)
  if (token === connection.userOrgToken) return
  const record = await deviceRecords.read(AuthenticatorHelper.name)
  // To begin anew in the middle of a sign-in would end it.
  if (!token || (record?.rider && record.organization)) pageAddress.restart()
}
