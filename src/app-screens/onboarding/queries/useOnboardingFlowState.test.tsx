import { act, renderHook } from '@testing-library/react-native'

import { HostStore } from '@/app-core/clients/HostStore'
import { queryClient } from '@/app-core/queries/queryClient'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { QueryCache } from '@/testing/QueryCache'
import { startPlatform } from '@/testing/startPlatform'

import { OnboardingFlowQueryKey, useOnboardingFlowState } from './useOnboardingFlowState'

const platform = startPlatform()
const { organization } = platform.getWorld().agencies[0]!

afterEach(() => jest.useRealTimers())

test('over a dead connection the built-in guide shows after 15 seconds, and stays', async () => {
  AuthenticatorHelper.setRegionalHost(HostStore.getHost())
  AuthenticatorHelper.setUserOrgToken(platform.tokenOf())
  await platform.spoil({ kind: 'hang', path: '/v1/riderOnboardingFlow' })
  jest.useFakeTimers()
  const { result } = renderHook(() => useOnboardingFlowState({ organization }), {
    wrapper: QueryCache,
  })
  await act(() => jest.advanceTimersByTimeAsync(14_000))
  expect(result.current.isLoading).toBe(true)

  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(result.current.isLoading).toBe(false)
  const { steps } = result.current
  expect(steps[0]?.title).toBe('Welcome to Ferrow Transit')

  const late = { steps: [{ id: 'late', index: 0, language: 'en' }] }
  await act(async () => {
    queryClient.setQueriesData({ queryKey: [OnboardingFlowQueryKey] }, [late])
  })
  expect(result.current.steps).toBe(steps)
})
