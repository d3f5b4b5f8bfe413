import { withLongTimers, type Callback } from './longTimers'

/** A platform whose clock moves only when told to. */
function buildPlatform() {
  let now = 0
  let handles = 0
  let idleSteps: (() => void)[] = []
  const due = new Map<unknown, { at: number; run: () => void }>()
  const delays: (number | undefined)[] = []

  return {
    delays,
    now: () => now,
    setTimeout(callback: Callback, delay?: number, ...args: unknown[]) {
      delays.push(delay)
      due.set(++handles, { at: now + (delay ?? 0), run: () => callback(...args) })
      return handles
    },
    clearTimeout: (handle?: unknown) => void due.delete(handle),
    runWhenIdle: (step: () => void) => void idleSteps.push(step),

    pass(milliseconds: number) {
      now += milliseconds
      for (const [handle, { at, run }] of due) {
        if (at <= now && due.delete(handle)) run()
      }
    },
    becomeIdle() {
      const steps = idleSteps
      idleSteps = []
      steps.forEach((step) => step())
    },
  }
}

test('a delay of over a minute passes in stages, a shorter one as it is', () => {
  const platform = buildPlatform()
  const timers = withLongTimers(platform)
  const callback = jest.fn()

  expect(timers.setTimeout(callback, 60_000)).toBe(1)
  const long = timers.setTimeout(callback, 150_000, 'argument')
  platform.pass(60_000)
  expect(callback.mock.calls).toEqual([[]])
  platform.pass(60_000)
  platform.pass(30_000)
  expect(platform.delays).toEqual([60_000, 60_000, 60_000, 30_000])

  expect(callback).toHaveBeenCalledTimes(1)
  platform.becomeIdle()
  expect(callback).toHaveBeenLastCalledWith('argument')
  expect(long).toBe('_lt_0')
})

test.each([
  ['in its first stage', 0],
  ['while it waits for touches to end', 60_001],
])('a long timer can be cancelled %s', (_when, passed) => {
  const platform = buildPlatform()
  const timers = withLongTimers(platform)
  const cancelled = jest.fn()
  const other = jest.fn()
  const handle = timers.setTimeout(cancelled, 60_001)
  timers.setTimeout(other, 60_001)

  platform.pass(Math.min(passed, 60_000))
  platform.pass(Math.max(passed - 60_000, 0))
  timers.clearTimeout(handle)
  platform.pass(60_001)
  platform.pass(1)
  platform.becomeIdle()

  expect(cancelled).not.toHaveBeenCalled()
  expect(other).toHaveBeenCalledTimes(1)
})
