import { useCallback, useId, useSyncExternalStore } from 'react'

const running = new Set<string>()
const watchers = new Set<() => void>()

function note(change: () => void) {
  change()
  watchers.forEach((watch) => watch())
}

function watchRunning(watch: () => void) {
  watchers.add(watch)
  return () => void watchers.delete(watch)
}

/**
 * Guards a press: runs one task at a time, and tells whether one is running. A busy button ignores
 * presses, but the keyboard's return key would start a second task.
 *
 * It counts for the component that calls it. What buys, books or activates must not begin again when the
 * rider leaves the screen and comes back: that takes `useSoleAction`, which gives the run a name, so that
 * it counts for the whole app.
 */
export function useSingleRun(name?: string) {
  const ownName = useId()
  const key = name ?? ownName
  const isBusy = useSyncExternalStore(watchRunning, () => running.has(key))
  const run = useCallback(
    async (task: () => Promise<void>) => {
      if (running.has(key)) return
      note(() => running.add(key))
      try {
        await task()
      } finally {
        note(() => running.delete(key))
      }
    },
    [key],
  )
  return { isBusy, run }
}
