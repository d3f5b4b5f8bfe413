import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { observable, runInAction } from 'mobx'

import type { Request } from '@quillon/api-client/records/request'

import { queryClient } from '@/app-core/queries/queryClient'
import { routeTo } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { RequestStore } from '@/app-screens/booked-trips/stores/RequestStore'
import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'
import { TipStore } from '@/app-screens/review/stores/TipStore'
import { screenReader } from '@/device/screen-reader'
import { hurry } from '@/testing/outcomeOf'
import { QueryCache } from '@/testing/QueryCache'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { HomeInfoBar } from './HomeInfoBar'

jest.mock('@/app-core/routing/navigation')
jest.mock('expo-router', () => ({
  ...jest.requireActual('expo-router'),
  useIsFocused: () => mockFocus.get(),
}))
const mockFocus = observable.box(true)
const focus = (isFocused: boolean) => act(async () => runInAction(() => mockFocus.set(isFocused)))

const platform = startPlatform({ world: 'ride-to-review' })
const { agency } = signIn(platform)
const [ride] = agency.requests.all as [Request]
const welcome = 'Welcome to Ferrow Transit! Tap to learn more.'
const review = ['Review', { params: { requestId: ride.id } }]

async function open(change: Partial<Request> = {}) {
  agency.requests.change(ride, { shouldRiderReview: true, ...change })
  await RequestStore.refreshData()
  render(<HomeInfoBar />, { wrapper: QueryCache })
  await act(async () => {})
}

beforeEach(async () => {
  jest.clearAllMocks()
  queryClient.clear()
  RequestStore.clear()
  TipStore.clear()
  agency.tips.clear()
  await ServiceStore.update()
})

test('the review opens by itself once home stays in sight, and once for each ride', async () => {
  const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 600)))
  await focus(false)
  await open()
  await screen.findByText('How was your last trip?')
  // On the way from a booking to the next screen
  for (const isFocused of [true, false]) await focus(isFocused)
  await settle()
  expect(routeTo).not.toHaveBeenCalled()

  await focus(true)
  await settle()
  expect(jest.mocked(routeTo).mock.calls).toEqual([review])
  screen.unmount()
  await open()
  fireEvent.press(await screen.findByText('Tap to rate'))
  await settle()
  expect(jest.mocked(routeTo).mock.calls).toEqual([review, review])
})

test('the rider is asked how it was, also when the first answers get lost', async () => {
  hurry()
  await platform.spoil({
    kind: 'error',
    status: 503,
    path: `/v1/requests/${ride.id}/tip`,
    times: 3,
  })
  await open()
  for (let second = 0; second < 20; second += 1) {
    await act(() => jest.advanceTimersByTimeAsync(1000))
    await act(() => new Promise((resolve) => setImmediate(resolve)))
  }
  expect(jest.mocked(routeTo).mock.calls).toEqual([review])
  jest.useRealTimers()
})

test('home doesn’t look as if no ride were due when nobody knows', async () => {
  AuthenticatorHelper.setUserOrgToken(null)
  signIn(platform)
  await ServiceStore.update()
  await platform.spoil({ kind: 'error', status: 403, path: '/v1/requests' })
  await open()
  const retry = screen.getByRole('button', { name: /^Some rides couldn't be loaded/ })
  const announce = jest.spyOn(screenReader, 'announce')
  const hear = (times: number) =>
    waitFor(() => expect(announce).toHaveBeenCalledTimes(times), { timeout: 3000 })
  await hear(1)
  fireEvent.press(retry)
  await hear(2)
  await platform.mend()
  fireEvent.press(retry)
  expect(await screen.findByText('How was your last trip?')).toBeVisible()
  expect(retry).not.toBeOnTheScreen()
})

test('who has tipped already is only invited to review', async () => {
  agency.tips.set(ride.id, { amount: 100, currency: 'cad' })
  await open()
  await screen.findByText('How was your last trip?')
  expect(routeTo).not.toHaveBeenCalled()
})

test.each<[string, Partial<Request>]>([
  ['a reviewed ride', { shouldRiderReview: false }],
  ["somebody else's ride", { riderId: agency.riders.all[0]!.id.replace(/^./, 'x') }],
])('after %s comes the way to the organisation’s answers', async (_case, change) => {
  await open(change)
  fireEvent.press(await screen.findByText(welcome))
  const params = { uri: agency.organization.faqUrl }
  expect(jest.mocked(routeTo).mock.calls).toEqual([['Webview', { params }]])
})
