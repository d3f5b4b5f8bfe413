import { useQuery, type UseQueryOptions } from '@tanstack/react-query'

import type { RiderMeResponse } from '@quillon/api-client/records/rider'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { riderMeQuery, type RiderMeQueryKey } from '@/app-core/session/riderMeQuery'

type Options = Omit<
  UseQueryOptions<RiderMeResponse, Error, RiderMeResponse, typeof RiderMeQueryKey>,
  'queryKey' | 'queryFn' | 'initialData'
>

/** The signed-in rider's own record. */
export const useRiderMe = (options?: Options) =>
  useQuery({
    ...riderMeQuery,
    initialData: AuthenticatorHelper.rider ?? undefined,
    // After a sign-out the screen is still there for a moment, and must not ask without a login.
    enabled: AuthenticatorHelper.userOrgToken !== null,
    ...options,
  })
