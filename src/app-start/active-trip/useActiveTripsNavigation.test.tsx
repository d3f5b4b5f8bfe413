import { Stack } from 'expo-router'
import { act, renderRouter } from 'expo-router/testing-library'

import { routeTo } from '@/app-core/routing/navigation'
import { useRouterReadiness } from '@/app-core/routing/routerReadiness'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { JourneyStore } from '@/app-screens/booked-trips/stores/JourneyStore'
import { RequestStore } from '@/app-screens/booked-trips/stores/RequestStore'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { useActiveTripsNavigation } from './useActiveTripsNavigation'

const platform = startPlatform({ world: 'ride-arriving-in-4-minutes' })
const Page = () => null

function Layout() {
  useRouterReadiness()
  useActiveTripsNavigation(true)
  return <Stack />
}

afterEach(() => {
  // The router's test library fakes the timers; a faked clock couldn't clear the store's real
  // timer.
  jest.useRealTimers()
  AuthenticatorHelper.setUserOrgToken(null)
  RequestStore.clear()
})

test.each([
  ['still at home', false, /^\/trip-navigator\/request\//],
  ['who has opened the trips', true, /^\/trips$/],
])('a ride that is due opens by itself for a rider %s', async (_case, hasMoved, opened) => {
  signIn(platform)
  const rides = await RequestStore.fetchOngoingRequests()
  let answer = () => undefined as void
  const answering = new Promise<typeof rides>((resolve) => (answer = () => resolve(rides)))
  jest.spyOn(RequestStore, 'fetchOngoingRequests').mockReturnValueOnce(answering)
  jest.spyOn(RequestStore, 'fetchLastCompletedRequest').mockResolvedValueOnce(undefined)
  jest.spyOn(JourneyStore, 'fetchCurrentlyActiveJourney').mockResolvedValueOnce(undefined)
  void RequestStore.refreshData()

  const app = renderRouter({
    _layout: Layout,
    '(map)/index': Page,
    'trips/index': Page,
    '(map)/trip-navigator/[type]/[id]/index': Page,
  })
  if (hasMoved) act(() => routeTo('MyTripsList'))
  expect(app.getPathname()).toBe(hasMoved ? '/trips' : '/')
  await act(async () => {
    answer()
    await jest.advanceTimersByTimeAsync(100)
  })
  expect(app.getPathname()).toMatch(opened)
})
