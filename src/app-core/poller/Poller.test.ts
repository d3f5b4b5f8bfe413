import { AppState } from 'react-native'

import { Poller } from './Poller'
import { recordingReporter } from '../logging/SentryHelper'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms)

test('a failed run is logged, does not count as running time and does not end the polling', async () => {
  const callback = jest.fn().mockResolvedValue(undefined)
  callback.mockResolvedValueOnce(undefined).mockRejectedValueOnce(new Error('no answer'))
  const poller = new Poller(callback)

  poller.start(5000, true)
  await pass(15000)

  expect(callback.mock.calls).toEqual([[0], [5000], [5000], [10000]])
  expect(recordingReporter.events.at(-1)).toMatchObject({
    error: new Error('no answer'),
    context: { tags: { logTitle: 'Failed to execute callback in poller' } },
  })
})

test('runs never overlap, and a second start replaces the first', async () => {
  const callback = jest.fn(() => new Promise((resolve) => setTimeout(resolve, 3000)))
  const poller = new Poller(callback)

  poller.start(5000)
  await pass(4000)
  poller.start(5000)
  await pass(4999)
  expect(callback).toHaveBeenCalledTimes(0)
  await pass(1 + 3000 + 4999)
  expect(callback).toHaveBeenCalledTimes(1)
  await pass(1)
  expect(callback).toHaveBeenCalledTimes(2)
})

test('a reset inside the callback ends the loop and starts the count anew', async () => {
  const callback = jest.fn((): void => poller.reset())
  const poller: Poller = new Poller(callback)

  poller.start(5000, true)
  await pass(20000)
  expect([poller.isRunning, callback.mock.calls]).toEqual([false, [[0]]])

  poller.start(5000, true)
  await pass(0)
  expect(callback.mock.calls).toEqual([[0], [0]])
})

test('what fails is asked ever more rarely, also when it was asked elsewhere', async () => {
  const callback = jest.fn().mockRejectedValue(new Error('no answer'))
  const poller = new Poller(callback)
  poller.start(5000, true)
  const perMinute: number[] = []
  for (let minute = 0; minute < 3; minute += 1) {
    callback.mockClear()
    await pass(60_000)
    perMinute.push(callback.mock.calls.length)
  }
  expect(perMinute).toEqual([5, 2, 2])

  callback.mockClear()
  for (let look = 0; look < 6; look += 1) {
    poller.postpone({ hasFailed: true })
    await pass(30_000)
  }
  expect(callback).not.toHaveBeenCalled()

  callback.mockResolvedValue(undefined)
  await pass(45_000)
  callback.mockClear()
  await pass(60_000)
  expect(callback).toHaveBeenCalledTimes(12)
})

test('resuming runs at once, and goes on only after an earlier start', async () => {
  const callback = jest.fn()
  const poller = new Poller(callback)

  await poller.resume()
  await pass(60000)
  expect(callback).toHaveBeenCalledTimes(1)

  poller.start(5000)
  poller.stop()
  await poller.resume()
  await pass(5000)
  expect(callback).toHaveBeenCalledTimes(3)
})

test('nothing runs in the background', async () => {
  const callback = jest.fn()
  const { currentState } = AppState
  AppState.currentState = 'background'
  new Poller(callback).start(5000, true)
  await pass(20000)
  expect(callback).not.toHaveBeenCalled()

  AppState.currentState = 'active'
  await pass(5000)
  expect(callback.mock.calls).toEqual([[0]])
  AppState.currentState = currentState
})
