import { useQuery, type UseQueryOptions } from '@tanstack/react-query'

import type { RiderMeResponse } from '@quillon/api-client/records/rider'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { riderMeQuery } from '@/app-core/session/riderMeQuery'

type Options = Partial<
  Omit<UseQueryOptions<RiderMeResponse, Error, RiderMeResponse, readonly string[]>, 'queryKey'>
>

/** The signed-in rider's own record. */
export const useRiderMe = (options: Options = {}) =>
  useQuery<RiderMeResponse, Error, RiderMeResponse, readonly string[]>({
    ...riderMeQuery,
    initialData: AuthenticatorHelper.rider ?? undefined,
    // Screens outlast a sign-out by a moment.
    enabled: AuthenticatorHelper.userOrgToken !== null,
    ...options,
  } as UseQueryOptions<RiderMeResponse, Error, RiderMeResponse, readonly string[]>)
