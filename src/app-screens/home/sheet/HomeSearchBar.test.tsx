import { fireEvent, screen } from '@testing-library/react-native'
import { act, renderRouter } from 'expo-router/testing-library'
import { runInAction } from 'mobx'

import type { HomeScreenTripMode } from '@quillon/api-client/vocabulary/riderAppSettings'

import { queryClient } from '@/app-core/queries/queryClient'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { riderAppSettingsQuery } from '@/app-core/session/riderAppSettingsQuery'
import { routeToStartPlanTrip } from '@/app-screens/plan-trip/stores/routeToStartPlanTrip'
import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'
import { QueryCache } from '@/testing/QueryCache'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { HomeSearchBar } from './HomeSearchBar'

jest.mock('@/app-screens/plan-trip/stores/routeToStartPlanTrip')

const platform = startPlatform()
const { agency, rider } = signIn(platform)

const { queryKey } = riderAppSettingsQuery(agency.organization.id)
const settings = { restrictAccountCreationToAdminsOnly: false }

type Given = { mode?: HomeScreenTripMode; firstName?: string | null; canSchedule?: boolean }

function open({ mode, firstName = '  Ada ', canSchedule = true }: Given) {
  AuthenticatorHelper.setRider({ ...rider, firstName })
  runInAction(() => (ServiceStore.isArriveByAllowed = canSchedule))
  queryClient.setQueryData(queryKey, { ...settings, homeScreenTripMode: mode })
  openHome()
}

const openHome = () =>
  renderRouter({
    index: () => (
      <QueryCache>
        <HomeSearchBar />
      </QueryCache>
    ),
  })

test.each<[given: Given, prompt: string, hasClock: boolean, isScheduled: boolean]>([
  [{}, 'Where to, Ada?', true, false],
  [{ firstName: ' ' }, 'Where to?', true, false],
  [{ canSchedule: false }, 'Where to, Ada?', false, false],
  [{ mode: 'leaveNowOnly' }, 'Where to, Ada?', false, false],
  [{ mode: 'scheduledOnly' }, 'Schedule your trip to...', false, true],
])('with %j riders are asked “%s”', (given, prompt, hasClock, isScheduled) => {
  open(given)
  fireEvent.press(screen.getByText(prompt))
  expect(routeToStartPlanTrip).toHaveBeenLastCalledWith({}, isScheduled)

  const clock = screen.queryByLabelText('Begin booking a new trip')
  expect(Boolean(clock)).toBe(hasClock)
  if (clock) {
    fireEvent.press(clock)
    expect(routeToStartPlanTrip).toHaveBeenLastCalledWith({}, true)
  }
})

test.each([
  ['it is known that it can’t be for now', 'scheduledOnly', 100, true],
  ['nobody has told for half a minute', undefined, 30_100, false],
] as const)('a trip begins only once %s', async (_case, mode, milliseconds, isScheduled) => {
  queryClient.removeQueries({ queryKey })
  await platform.spoil({ kind: 'hang', path: '/v1/organizations/*/riderAppSettings' })
  jest.mocked(routeToStartPlanTrip).mockClear()
  openHome()
  fireEvent.press(screen.getByText('Where to, Ada?'))
  expect(screen.getByLabelText('Loading')).toBeTruthy()
  await act(async () => jest.advanceTimersByTimeAsync(5000))
  expect(routeToStartPlanTrip).not.toHaveBeenCalled()

  act(() => {
    if (mode) queryClient.setQueryData(queryKey, { ...settings, homeScreenTripMode: mode })
  })
  await act(async () => jest.advanceTimersByTimeAsync(milliseconds))
  expect(jest.mocked(routeToStartPlanTrip).mock.calls).toEqual([[{}, isScheduled]])
})
