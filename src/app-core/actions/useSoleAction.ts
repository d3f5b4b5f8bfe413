import { useCallback, useEffect, useRef } from 'react'

import { useSingleRun } from './useSingleRun'
import { Logger } from '../logging/Logger'

type Options<Input, Result> = {
  act: (input: Input) => Promise<Result>
  /** Runs also when the rider has left the screen. What fails in it doesn't undo the success. */
  onSuccess?: (result: Result, input: Input) => unknown
  onError: (error: Error) => void
}

/**
 * Buys, books, activates: of this name the whole app has one action at a time under way, also when the
 * rider leaves the screen and comes back to it. All other presses take `useSingleRun`.
 */
export function useSoleAction<Input = void, Result = unknown>(
  name: string,
  options: Options<Input, Result>,
) {
  // The end is told as the screen then stands.
  const latest = useRef(options)
  useEffect(() => {
    latest.current = options
  })
  const { isBusy, run } = useSingleRun(name)

  const start = useCallback(
    (input: Input) =>
      void run(async () => {
        let result: Result
        try {
          result = await latest.current.act(input)
        } catch (error) {
          return latest.current.onError(error as Error)
        }
        try {
          await latest.current.onSuccess?.(result, input)
        } catch (error) {
          Logger.error('Failed to go on after an action', { error, extra: { name } })
        }
      }),
    [run, name],
  )
  return { isBusy, run: start }
}
