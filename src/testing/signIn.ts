import { runInAction } from 'mobx'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

import type { startPlatform } from './startPlatform'

/** Signs the first rider of an organisation in without a call. */
export function signIn(platform: ReturnType<typeof startPlatform>, organization = 0) {
  const agency = platform.getWorld().agencies[organization]!
  const [rider] = agency.riders.all
  AuthenticatorHelper.setUserOrgToken(platform.tokenOf(organization))
  AuthenticatorHelper.setUserId(rider!.id)
  AuthenticatorHelper.setRider({ ...rider! })
  runInAction(() => {
    AuthenticatorHelper.organization = { ...agency.organization }
  })
  return { agency, rider: rider! }
}
