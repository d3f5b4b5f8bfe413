import { usePathname } from 'expo-router'
import { useEffect, useRef } from 'react'

import { NativeObjectType } from '@quillon/api-client/vocabulary/customField'
import { UserStatus } from '@quillon/api-client/vocabulary/user'
import { isHttpErrorInRange } from '@quillon/http-client-utils/HttpClientError'

import { StaleTime } from '@/app-core/queries/StaleTime'
import { untilAnswered } from '@/app-core/queries/untilAnswered'
import { routeDismiss, routeTo } from '@/app-core/routing/navigation'
import { findRouteArea } from '@/app-core/routing/routeAreas'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { toAuthParams } from '@/app-screens/auth/rules/authParams'
import { useCustomFieldsQuery } from '@/app-screens/profile/queries/useCustomFieldsQuery'
import { useRiderMe } from '@/app-screens/profile/queries/useRiderMe'
import { hasMissingRiderRequiredCustomFields } from '@/app-screens/profile/rules/hasMissingRiderRequiredCustomFields'
import { canBeFilled } from '@/design-system/forms/FormFieldDefinition'

/** Whether the platform has answered that this account is no good. An outage says nothing of it. */
const isAccountRefused = (error: unknown) => isHttpErrorInRange(error, { min: 400, max: 401 })

/**
 * Looks at the signed-in rider's record as long as the app is open: signs out an account that was
 * closed, and sends a rider whose profile lacks something to complete it.
 */
export function useUserIntegrityChecker(enabled = true) {
  const { data: rider, error } = useRiderMe({
    enabled,
    staleTime: StaleTime.THIRTY_SECONDS,
    ...untilAnswered(StaleTime.ONE_MINUTE),
    refetchIntervalInBackground: false,
    refetchOnWindowFocus: true,
    refetchOnMount: true,
  })
  const { data: fields = [], isLoading: areFieldsLoading } = useCustomFieldsQuery(
    NativeObjectType.Rider,
  )

  const isClosed = isAccountRefused(error) || (rider && rider.status !== UserStatus.Active)
  useEffect(() => {
    if (enabled && isClosed) void leaveAccount()
  }, [enabled, isClosed])

  const isComplete =
    rider !== undefined &&
    AuthenticatorHelper.isFullUser(rider) &&
    // A required field that riders can't edit would open the profile at every start, without a way
    // out.
    !hasMissingRiderRequiredCustomFields(rider, fields.filter(canBeFilled))

  const pathname = useRef('')
  const currentPathname = usePathname()
  useEffect(() => {
    pathname.current = currentPathname
  }, [currentPathname])

  const hasOpenedProfile = useRef(false)
  useEffect(() => {
    const isSigningIn = findRouteArea(pathname.current) === 'signIn'
    if (!enabled || isSigningIn || isComplete) {
      hasOpenedProfile.current = false
    } else if (!areFieldsLoading && !hasOpenedProfile.current) {
      hasOpenedProfile.current = true
      openProfileStep()
    }
  }, [enabled, areFieldsLoading, isComplete])
}

async function leaveAccount() {
  if (!AuthenticatorHelper.isAuthenticated()) return
  await AuthenticatorHelper.logout()
  routeDismiss('/')
  routeTo('SelectOrganization', { replace: true })
}

function openProfileStep() {
  const linked = AuthenticatorHelper.findLinkedOrganization(AuthenticatorHelper.organization?.id)
  routeTo('AuthProfile', { params: { ...(linked && toAuthParams(linked)), isOnboarding: true } })
}
