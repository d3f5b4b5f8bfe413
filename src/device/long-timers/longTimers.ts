export type Callback = (...args: unknown[]) => void
type Timers = {
  setTimeout: (callback: Callback, delay?: number, ...args: unknown[]) => unknown
  clearTimeout: (handle?: unknown) => void
}
type Platform = Timers & {
  now: () => number
  /** Runs a step once touches and animations leave time for it. */
  runWhenIdle: (step: () => void) => void
}

const longestStage = 60_000

const isLong = (handle: unknown): handle is string =>
  typeof handle === 'string' && handle.startsWith('_lt_')

/**
 * One-shot timers for a platform that handles long delays badly: these pass in stages of at most a
 * minute. Shorter ones go to the platform as they are.
 */
export function withLongTimers({ now, runWhenIdle, ...platform }: Platform): Timers {
  const stages = new Map<string, unknown>()
  let started = 0

  const startStage = (id: string, dueAt: number, fire: () => void) => {
    const remaining = dueAt - now()
    if (remaining > 1) {
      const next = () => startStage(id, dueAt, fire)
      stages.set(id, platform.setTimeout(next, Math.min(remaining, longestStage)))
    } else {
      runWhenIdle(() => {
        if (stages.delete(id)) fire()
      })
    }
  }

  return {
    setTimeout(callback, delay, ...args) {
      if (!delay || delay <= longestStage) return platform.setTimeout(callback, delay, ...args)
      const id = `_lt_${started++}`
      startStage(id, now() + delay, () => callback(...args))
      return id
    },

    clearTimeout(handle) {
      if (!isLong(handle)) {
        if (handle !== undefined && handle !== null) platform.clearTimeout(handle)
        return
      }
      platform.clearTimeout(stages.get(handle))
      stages.delete(handle)
    },
  }
}
