import { focusManager, onlineManager } from '@tanstack/react-query'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { runInAction } from 'mobx'

import { moment } from '@quillon/time/moment'

import { queryClient } from '@/app-core/queries/queryClient'
import type { PlanTripParams } from '@/app-core/routing/planTripParams'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { hurry } from '@/testing/outcomeOf'
import { QueryCache } from '@/testing/QueryCache'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { useRefetchTripOption } from './useRefetchTripOption'
import { useTripOptions } from './useTripOptions'
import { isOnDemand } from '../rules/optionLegKinds'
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

test('who comes back to the app after an hour sees new offers at once', async () => {
  hurry()
  try {
    const screen = open(plan())
    await settle(screen)
    const inOneRound = countOffers()
    act(() => focusManager.setFocused(false))
    jest.setSystemTime(Date.now() + 3_600_000)
    act(() => focusManager.setFocused(true))
    await settle(screen)
    expect(countOffers()).toBe(2 * inOneRound)
  } finally {
    focusManager.setFocused(undefined)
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

test('an outage isn’t answered by asking each service twice', async () => {
  await platform.spoil({ kind: 'error', status: 503, path: '/v1/estimates/bookingOptions' })
  await settle(open(plan()))
  await platform.mend()
  expect(countOffers()).toBe(agency.services.all.length + 1)
})

test('the other times are those for the party that travels, also when its offers are known already', async () => {
  const one = plan()
  const screen = open(one)
  await settle(screen)
  const offered = screen.result.current.tripOptions[0]!
  for (const params of [plan({ riders: [{ type: 'adult', count: 2 }] }), one]) {
    screen.rerender(params)
    await settle(screen)
  }
  PlanTripStore.setTripOption(screen.result.current.tripOptions[0]!)
  const times = PlanTripStore.getAlternateEstimates(idOf('Ferrow Flex'))
  expect(times).toEqual(offered.estimate!.alternates)
  expect(times.map(({ numRiders }) => numRiders)).toEqual([1, 1, 1])
})

test('a service that can’t be asked keeps its last offer until that is over', async () => {
  const screen = open(plan())
  await settle(screen)
  const [flex, ...others] = screen.result.current.tripOptions.map(({ estimate }) => estimate!.id)
  const renew = async (seconds: number) => {
    await platform.spoil({
      kind: 'error',
      status: 503,
      path: '/v1/estimates/bookingOptions',
      times: 2,
    })
    jest.setSystemTime(Date.now() + seconds * 1000)
    await act(() => screen.result.current.renew())
    await settle(screen)
    return screen.result.current
  }
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'setTimeout'] })
  try {
    const renewed = await renew(20)
    const ids = renewed.tripOptions.map(({ estimate }) => estimate!.id)
    expect(ids[0]).toBe(flex)
    expect(ids).not.toContain(others[0])
    expect(renewed.missing).toEqual([])
    expect((await renew(3600)).missing).toEqual(['rides'])
    expect(namesOf(screen)).not.toContain('Ferrow Flex')
  } finally {
    jest.useRealTimers()
  }
})

test('buses that nobody can tell of are missing until they are known', async () => {
  const { organization } = AuthenticatorHelper
  runInAction(() => organization!.featureFlags.push('multimodal'))
  await platform.spoil({ kind: 'error', status: 503, path: '/v1/journeyOptions' })
  const screen = open(plan())
  await settle(screen)
  expect(screen.result.current.missing).toEqual(['journeys'])
  expect(screen.result.current.tripOptions).not.toEqual([])
  await platform.mend()
  await act(() => screen.result.current.renew())
  expect(screen.result.current.missing).toEqual([])
  runInAction(() => organization!.featureFlags.pop())
})

test('a service that stops its rides leaves no ride in the journeys either, until it is back', async () => {
  const { organization } = AuthenticatorHelper
  runInAction(() => organization!.featureFlags.push('multimodal'))
  hurry()
  const rules = [...agency.dispatch]
  try {
    const screen = open(plan())
    await settle(screen)
    for (const isDown of [true, false]) {
      agency.services.all.forEach(({ id }) => agency.dispatch.set(id, { ...rules[0]![1], isDown }))
      await act(() => jest.advanceTimersByTimeAsync(21_000))
      await settle(screen)
      const { journeyOptionsQuery } = screen.result.current
      const legs = journeyOptionsQuery.data!.flatMap((journey) => journey.legs)
      expect(legs.some(isOnDemand)).toBe(!isDown)
    }
  } finally {
    agency.dispatch.clear()
    rules.forEach(([id, rule]) => agency.dispatch.set(id, rule))
    jest.useRealTimers()
    runInAction(() => organization!.featureFlags.pop())
  }
})

test('the confirmation keeps to the time that the rider has picked, the options to the soonest', async () => {
  const serviceId = idOf('Ferrow Flex')
  const params = plan()
  const options = open(params)
  await settle(options)
  PlanTripStore.setTripOption(options.result.current.tripOptions[0]!)
  const [soonest, picked] = PlanTripStore.getAlternateEstimates(serviceId)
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

test('an offer that its service doesn’t make any more can neither be chosen nor confirmed', async () => {
  const params = plan()
  const options = open(params)
  await settle(options)
  const offered = options.result.current.tripOptions[0]!
  const confirmation = renderHook(() => useRefetchTripOption(rider, params, offered), {
    wrapper: QueryCache,
  })
  await waitFor(() => expect(confirmation.result.current.isLoading).toBe(false))
  expect(confirmation.result.current.data).toBeTruthy()

  await platform.spoil({ kind: 'error', status: 400, path: '/v1/estimates/bookingOptions' })
  await act(() => queryClient.refetchQueries({ type: 'active' }))
  await platform.mend()
  expect(options.result.current.tripOptions).toEqual([])
  expect(options.result.current.failure).toBeUndefined()
  expect(confirmation.result.current.data).toBeNull()
})

test('a ride that is refused at once doesn’t come back while it is asked for again', async () => {
  const params = plan()
  const options = open(params)
  await settle(options)
  const [offered] = options.result.current.tripOptions
  await platform.spoil({ kind: 'error', status: 400, path: '/v1/estimates/bookingOptions' })
  const { result } = renderHook(() => useRefetchTripOption(rider, params, offered!), {
    wrapper: QueryCache,
  })
  await waitFor(() => expect(result.current.data).toBeNull())
  await platform.mend()
  await platform.spoil({ kind: 'late', seconds: 1, path: '/v1/estimates/bookingOptions' })
  void result.current.refetch()
  await waitFor(() => expect(result.current.isLoading).toBe(true))
  expect(result.current.data).toBeNull()
})

test('without a line the options end with their time, and don’t come back while new ones are asked for', async () => {
  const { organization } = AuthenticatorHelper
  runInAction(() => organization!.featureFlags.push('multimodal'))
  hurry()
  try {
    const shown = new Set<unknown>()
    const params = plan()
    const screen = renderHook(
      () => {
        const found = useTripOptions(rider, params)
        found.tripOptions.forEach(({ estimate }) => shown.add(estimate?.id))
        return found
      },
      { wrapper: QueryCache },
    )
    await settle(screen)
    const old = screen.result.current.tripOptions
    expect(old.some(({ journeyOption }) => journeyOption)).toBe(true)
    onlineManager.setOnline(false)
    await act(() => jest.advanceTimersByTimeAsync(45 * 60_000))
    expect(screen.result.current.tripOptions).toEqual([])
    expect(screen.result.current.failure?.isOffline).toBe(true)

    shown.clear()
    await platform.spoil({
      kind: 'late',
      seconds: 2,
      path: '/v1/estimates/bookingOptions',
      times: 1,
    })
    onlineManager.setOnline(true)
    await waitFor(() => expect(screen.result.current.failure).toBeUndefined(), { timeout: 5000 })
    expect(screen.result.current.tripOptions).toHaveLength(old.length)
    expect(old.filter(({ estimate }) => estimate && shown.has(estimate.id))).toEqual([])
  } finally {
    onlineManager.setOnline(true)
    jest.useRealTimers()
    runInAction(() => organization!.featureFlags.pop())
  }
})

test('that a service refuses and the others offer nothing out of their hours means that all are closed', async () => {
  const timeRules = [{ days: 'everyday', startTs: 0, endTs: 60 }] as const
  agency.services.all.forEach((each) => agency.services.change(each, { timeRules: [...timeRules] }))
  agency.dispatch.clear()
  const name = 'RequestNotInServiceHoursError'
  const path = '/v1/estimates/bookingOptions'
  await platform.spoil({ kind: 'error', status: 400, name, path, times: 1 })
  const { timezone } = agency.organization
  const screen = open(plan({ pickupTs: moment.tz(timezone).add(1, 'day').hours(12).unix() }))
  await settle(screen)
  expect(screen.result.current.estimatesQuery.data).toMatchObject({ estimates: [], isClosed: true })
})
