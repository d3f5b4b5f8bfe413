import { Slot, Stack } from 'expo-router'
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
  ['still at home', '/', undefined, /^\/trip-navigator\/request\//],
  ['who has opened the trips', '/', 'MyTripsList', /^\/trips$/],
  ['whom a link has led to the trips', '/trips', undefined, /^\/trips$/],
  ['whom a link has led to a place on the map', '/poi', undefined, /^\/poi$/],
] as const)('a ride that is due opens by itself for a rider %s', async (...given) => {
  const [, initialUrl, next, opened] = given
  signIn(platform)
  const rides = await RequestStore.fetchOngoingRequests()
  let answer = () => undefined as void
  const answering = new Promise<typeof rides>((resolve) => (answer = () => resolve(rides)))
  jest.spyOn(RequestStore, 'fetchOngoingRequests').mockReturnValueOnce(answering)
  jest.spyOn(RequestStore, 'fetchLastCompletedRequest').mockResolvedValueOnce(undefined)
  jest.spyOn(JourneyStore, 'fetchCurrentlyActiveJourney').mockResolvedValueOnce(undefined)
  void RequestStore.refreshData()

  const app = renderRouter(
    {
      _layout: Layout,
      '(map)/_layout': () => <Slot />,
      '(map)/index': Page,
      '(map)/poi/index': Page,
      'trips/index': Page,
      '(map)/trip-navigator/[type]/[id]/index': Page,
    },
    { initialUrl },
  )
  if (next) act(() => routeTo(next))
  expect(app.getPathname()).toBe(next ? '/trips' : initialUrl)
  await act(async () => {
    answer()
    await jest.advanceTimersByTimeAsync(100)
  })
  expect(app.getPathname()).toMatch(opened)
})
