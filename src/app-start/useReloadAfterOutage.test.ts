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
  expect(ServiceStore.servicesMap.size).toBe(0)
  ApiStore.handleNetworkError()

  const load = jest.fn().mockRejectedValueOnce(new Error('down')).mockResolvedValue('stops')
  const { screen, leave } = open('stops', load)
  await waitFor(() => expect(screen.getCurrentResult().isError).toBe(true))

  const { unmount } = renderHook(useReloadAfterOutage)
  ApiStore.handleNetworkSuccess()
  await waitFor(() => expect(ServiceStore.servicesMap.size).toBe(1))
  expect(screen.getCurrentResult().data).toBe('stops')
  leave()
  unmount()
})

test('what a single lost answer has kept from a screen is asked for once more, and not forever', async () => {
  renderHook(useReloadAfterOutage)
  const load = jest.fn().mockRejectedValue(new Error('lost'))
  const { screen, leave } = open('buses', load)
  for (const questions of [2, 2]) {
    await waitFor(() => expect(screen.getCurrentResult().isError).toBe(true))
    // The platform has just answered a probe, and does so again.
    await ApiStore.checkConnection()
    await ApiStore.handleMissingAnswer()
    expect(load).toHaveBeenCalledTimes(questions)
  }
  leave()
})

function open(name: string, queryFn: () => Promise<string>) {
  const screen = new QueryObserver(queryClient, { queryKey: [name], queryFn, retry: false })
  return { screen, leave: screen.subscribe(() => undefined) }
}
