import { QueryObserver } from '@tanstack/react-query'
import { renderHook, waitFor } from '@testing-library/react-native'
import { AppState } from 'react-native'

import { ApiStore } from '@/app-core/connectivity/ApiStore'
import { queryClient } from '@/app-core/queries/queryClient'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { useReloadAfterOutage } from './useReloadAfterOutage'
import './wiring'

const platform = startPlatform()

test('what an outage has kept from stores and screens comes once it is over', async () => {
  AppState.currentState = 'active'
  signIn(platform)
  await platform.spoil({ kind: 'lost', path: '/v1/services', times: 1 })
  await AuthenticatorHelper.refreshSessionStores(false)
  expect([ApiStore.connected, ServiceStore.servicesMap.size]).toEqual([false, 0])

  const load = jest.fn().mockRejectedValueOnce(new Error('down')).mockResolvedValue('stops')
  const screen = new QueryObserver(queryClient, {
    queryKey: ['stops'],
    queryFn: load,
    retry: false,
  })
  const leave = screen.subscribe(() => undefined)
  await waitFor(() => expect(screen.getCurrentResult().isError).toBe(true))

  renderHook(useReloadAfterOutage)
  ApiStore.handleNetworkSuccess()
  await waitFor(() => expect(ServiceStore.servicesMap.size).toBe(1))
  expect(screen.getCurrentResult().data).toBe('stops')
  leave()
})
