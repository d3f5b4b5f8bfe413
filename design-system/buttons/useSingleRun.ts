import { useRef, useState } from 'react'

/**
 * Runs a task one at a time, and tells whether it runs. A busy button refuses presses by itself, but
 * the keyboard's submit key knows nothing of it.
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
