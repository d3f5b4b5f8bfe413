import { Redirect, Slot, useGlobalSearchParams } from 'expo-router'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'

import { AuthParamsSchema } from '@/app-core/routing/signInRoutes'
import { useRouteParams } from '@/app-core/routing/useRouteParams'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

import { AuthScreenProvider } from './AuthScreenProvider'
import { findOrganization } from './rules/findOrganization'

/** Stands around all steps of a sign-in and settles which organisation it is for. */
export const AuthLayout = observer(function AuthLayout() {
  // An address from outside, or a reload, gives its parameters to the innermost screen only.
  const address = useGlobalSearchParams()
  const named =
    useRouteParams(AuthParamsSchema) ??
    AuthParamsSchema.safeParse(address).data ??
    // The organisation's record may lack what an address has to carry.
    AuthenticatorHelper.findLinkedOrganization(address.id) ??
    null
  // Only the first step's address names the organisation.
  const [previous, setPrevious] = useState(named)
  if (named && named.id !== previous?.id) setPrevious(named)

  const organization = findOrganization({
    named,
    previous,
    linked: AuthenticatorHelper.globalApp?.linkedOrganizations,
    currentId: AuthenticatorHelper.organization?.id,
  })
  if (!organization) return <Redirect href="/select-organization" />
  return (
    <AuthScreenProvider organization={organization}>
      <Slot />
    </AuthScreenProvider>
  )
})
