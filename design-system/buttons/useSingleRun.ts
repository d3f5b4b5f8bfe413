import { useRef, useState } from 'react'

/**
 * Runs one task at a time, and tells whether one is running. A busy button ignores presses, but the
 * keyboard's return key would start a second task.
 */
export function useSingleRun() {
  const isRunning = useRef(false)
  const [isBusy, setBusy] = useState(false)

  async function run(task: () => Promise<void>) {
    if (isRunning.current) return
    isRunning.current = true
    setBusy(true)
    try {
      await task()
    } finally {
      isRunning.current = false
      setBusy(false)
    }
  }
  return { isBusy, run }
}
