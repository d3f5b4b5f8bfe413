import { renderHook, waitFor } from '@testing-library/react-native'
import { AppState } from 'react-native'

import { ApiStore } from '@/app-core/connectivity/ApiStore'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { useReloadAfterOutage } from './useReloadAfterOutage'
import './wiring'

const platform = startPlatform()

test('what an outage has kept from the stores comes once it is over', async () => {
  AppState.currentState = 'active'
  signIn(platform)
  await platform.spoil({ kind: 'lost', path: '/v1/services', times: 1 })
  await AuthenticatorHelper.refreshSessionStores(false)
  expect([ApiStore.connected, ServiceStore.servicesMap.size]).toEqual([false, 0])

  renderHook(useReloadAfterOutage)
  ApiStore.handleNetworkSuccess()
  await waitFor(() => expect(ServiceStore.servicesMap.size).toBe(1))
})
