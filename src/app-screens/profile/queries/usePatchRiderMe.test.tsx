import { act, renderHook, waitFor } from '@testing-library/react-native'

import type { RiderMeResponse } from '@quillon/api-client/records/rider'

import { HostStore } from '@/app-core/clients/HostStore'
import { queryClient } from '@/app-core/queries/queryClient'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { RiderMeQueryKey } from '@/app-core/session/riderMeQuery'
import { QueryCache } from '@/testing/QueryCache'
import { startPlatform } from '@/testing/startPlatform'

import { usePatchRiderMe } from './usePatchRiderMe'

const platform = startPlatform()

const shownName = () => queryClient.getQueryData<RiderMeResponse>(RiderMeQueryKey)?.firstName

test('a change shows at once, and is taken back when the platform refuses it', async () => {
  AuthenticatorHelper.setRegionalHost(HostStore.getHost())
  AuthenticatorHelper.setUserOrgToken(platform.tokenOf())
  await AuthenticatorHelper.fetchUserData()
  await platform.spoil({ kind: 'error', status: 500, method: 'PATCH', times: 1 })
  const onError = jest.fn()
  const { result } = renderHook(() => usePatchRiderMe({ onError }), { wrapper: QueryCache })

  const shown = new Set()
  const stop = queryClient.getQueryCache().subscribe(() => shown.add(shownName()))
  act(() => result.current.mutate({ firstName: 'Sam' }))
  await waitFor(() => expect(onError).toHaveBeenCalled())
  stop()
  expect([...shown]).toContain('Sam')
  expect(shownName()).toBe('Robin')

  await act(() => result.current.mutateAsync({ firstName: 'Kim' }))
  expect(AuthenticatorHelper.getRider().firstName).toBe('Kim')
})
