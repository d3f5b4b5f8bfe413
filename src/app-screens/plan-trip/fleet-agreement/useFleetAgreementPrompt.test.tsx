import { act, renderHook } from '@testing-library/react-native'

import type { EstimateService } from '@quillon/api-client/records/estimate'

import { routeTo } from '@/app-core/routing/navigation'
import { hurry } from '@/testing/outcomeOf'
import { QueryCache } from '@/testing/QueryCache'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { useFleetAgreementPrompt } from './useFleetAgreementPrompt'

jest.mock('@/app-core/routing/navigation')
jest.mock('expo-router', () => ({ useFocusEffect: jest.requireActual('react').useEffect }))

const platform = startPlatform({ world: 'outside-fleet' })
signIn(platform)
const services = [
  { serviceLinkedFleets: [{ id: 'taxis', agreementRequired: true }] },
] as unknown as EstimateService[]

async function pass(seconds: number) {
  for (let second = 0; second < seconds; second += 1) {
    await act(() => jest.advanceTimersByTimeAsync(1000))
    await act(() => new Promise((resolve) => setImmediate(resolve)))
  }
}

test('nobody is asked for an agreement that they may have given already', async () => {
  hurry()
  await platform.spoil({ kind: 'error', status: 503, path: '/v1/userFleetAgreements', times: 3 })
  renderHook(() => useFleetAgreementPrompt(services), { wrapper: QueryCache })
  await pass(10)
  expect(routeTo).not.toHaveBeenCalled()
  await pass(10)
  expect(jest.mocked(routeTo).mock.calls).toEqual([['PlanTripFleetAgreement']])
  jest.useRealTimers()
})
