import { DeepLinkHelper } from '@/app-core/links/DeepLinkHelper'
import { keptTexts } from '@/testing/keptTexts'

import { redirectSystemPath } from './redirectSystemPath'

jest.mock('@/device/digest', () => ({
  digest: async (text: string) =>
    jest.requireActual('node:crypto').createHash('sha256').update(text).digest('hex'),
}))

const trip = 'ferrow://plan-trip?pickupAddress=Library'
const signIn = 'https://links.ferrow.example/auth?token=secret&apiHost=x'
const start = (path: string) => redirectSystemPath({ path, initial: true })
const hour = 3_600_000
const open = jest.fn(async () => true)

beforeEach(() => {
  keptTexts.clear()
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] })
})
afterEach(() => jest.useRealTimers())

test.each([
  ['is not opened again', trip, 5, '/'],
  ['counts again on another day', trip, 25, trip],
  ['signs nobody in again, however late', signIn, 250, '/'],
])('the address that an ended app had begun with %s', async (_case, path, hours, opened) => {
  const removeHandler = DeepLinkHelper.addHandler(open)
  await start(path)
  await jest.advanceTimersByTimeAsync(hours * hour)
  expect([...keptTexts.values()].join()).not.toContain('secret')
  open.mockClear()

  expect(await start(path)).toBe(opened)
  await jest.advanceTimersByTimeAsync(10)
  expect(open).not.toHaveBeenCalled()
  removeHandler()
})

test('whoever presses it in the running app, or after another start, is led there', async () => {
  await start(trip)
  await jest.advanceTimersByTimeAsync(10)
  expect(redirectSystemPath({ path: trip, initial: false })).toBe(trip)
  await start('ferrow:///')
  await jest.advanceTimersByTimeAsync(10)
  expect(await start(trip)).toBe(trip)
})

test('a link that nobody could act on yet is kept for the next start', async () => {
  await start(signIn)
  await jest.advanceTimersByTimeAsync(10)
  expect(await start(signIn)).toBe('/(map)')
})
