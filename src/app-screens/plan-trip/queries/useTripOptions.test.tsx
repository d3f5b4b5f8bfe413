import { act, renderHook, waitFor } from '@testing-library/react-native'
import { runInAction } from 'mobx'

import { queryClient } from '@/app-core/queries/queryClient'
import type { PlanTripParams } from '@/app-core/routing/planTripParams'
import { hurry } from '@/testing/outcomeOf'
import { QueryCache } from '@/testing/QueryCache'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { useRefetchTripOption } from './useRefetchTripOption'
import { useTripOptions } from './useTripOptions'
import { PlanTripStore } from '../stores/PlanTripStore'

const platform = startPlatform({ world: 'choice-of-services' })
const { rider, agency } = signIn(platform)
const bookingOptions = 'GET localhost:4000/v1/estimates/bookingOptions'
const countOffers = () => platform.requests.filter((request) => request === bookingOptions).length
const idOf = (name: string) => agency.services.where({ name })[0]!.id

function plan(more: Partial<PlanTripParams> = {}) {
  const [pickupLng, pickupLat] = [-74.214995, 45.369946]
  const [dropoffLng, dropoffLat] = [-74.194834, 45.35311]
  PlanTripStore.init({
    ...{ pickupAddress: 'Home', pickupLat, pickupLng },
    ...{ dropoffAddress: 'Hospital', dropoffLat, dropoffLng },
    ...more,
  })
  return PlanTripStore.getParams()!
}

const open = (params: PlanTripParams) =>
  renderHook((given: PlanTripParams) => useTripOptions(rider, given), {
    wrapper: QueryCache,
    initialProps: params,
  })
type Screen = ReturnType<typeof open>

const namesOf = ({ result }: Screen) =>
  result.current.tripOptions.map(({ estimate }) => estimate?.serviceName)
const settle = ({ result }: Screen) => waitFor(() => expect(result.current.isFetching).toBe(false))

beforeEach(() => {
  queryClient.clear()
  platform.requests.length = 0
})

test('services that offer nothing or fail leave the others in their order', async () => {
  const screen = open(plan())
  await settle(screen)
  expect(countOffers()).toBe(agency.services.all.length)
  const names = ['Flex', 'Saver', 'Gratis', 'Seniors', 'Busy'].map((name) => `Ferrow ${name}`)
  expect(namesOf(screen)).toEqual(names)
  expect(screen.result.current.estimatesQuery.error).toBeNull()
  expect(PlanTripStore.getAlternateEstimatesCount(idOf('Ferrow Flex'))).toBe(2)
  expect(PlanTripStore.getAlternateEstimates(idOf('Ferrow Full'))).toEqual([])
})

test('offers are asked for anew every 20 seconds, until the rider leaves', async () => {
  hurry()
  try {
    const screen = open(plan())
    await settle(screen)
    const inOneRound = countOffers()
    await act(() => jest.advanceTimersByTimeAsync(20_000))
    await settle(screen)
    expect(countOffers()).toBe(2 * inOneRound)

    screen.unmount()
    await jest.advanceTimersByTimeAsync(60_000)
    expect(countOffers()).toBe(2 * inOneRound)
  } finally {
    jest.useRealTimers()
  }
})

test('when no service can be asked, the reason is told once', async () => {
  await platform.spoil({ kind: 'error', status: 400, path: '/v1/estimates/bookingOptions' })
  const screen = open(plan())
  await settle(screen)
  await platform.mend()
  expect(screen.result.current.tripOptions).toEqual([])
  expect(screen.result.current.estimatesQuery.error?.message).toBe(
    'The sandbox was told to fail here',
  )
})

test('an answer for a trip that is no longer planned leaves the present one alone', async () => {
  const first = open(plan())
  await waitFor(() => expect(countOffers()).toBeGreaterThan(0))
  plan({ dropoffAddress: 'Library', dropoffLat: 45.36 })
  await settle(first)
  expect(PlanTripStore.serviceAlternateEstimates.size).toBe(0)
})

test('the confirmation keeps to the time that the rider has picked, the options to the soonest', async () => {
  const serviceId = idOf('Ferrow Flex')
  const params = plan()
  const options = open(params)
  await settle(options)
  const [soonest, picked] = PlanTripStore.getAlternateEstimates(serviceId)
  PlanTripStore.setTripOption(options.result.current.tripOptions[0]!)
  runInAction(() => PlanTripStore.selectedAlternateEstimates.set(serviceId, picked!))

  const confirmation = renderHook(
    () => useRefetchTripOption(rider, params, PlanTripStore.tripOption!),
    { wrapper: QueryCache },
  )
  await waitFor(() => expect(confirmation.result.current.isLoading).toBe(false))
  await act(() => options.result.current.estimatesQuery.refetch())
  for (const [offered, expected] of [
    [confirmation.result.current.data?.estimate, picked],
    [options.result.current.tripOptions[0]!.estimate, soonest],
  ]) {
    expect(offered!.id).not.toBe(expected!.id)
    const difference = offered!.estimatedPickupTime.ts - expected!.estimatedPickupTime.ts
    expect(Math.abs(difference)).toBeLessThan(60)
  }
})
