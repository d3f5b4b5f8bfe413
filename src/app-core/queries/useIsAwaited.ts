import { useEffect, useState } from 'react'

import { isAnswerMissing } from '../errors/actionErrors'
import { patienceMs } from '../poller/patience'

type Known = { data: unknown; error: unknown; errorUpdateCount: number }

/** As often a query has failed after half a minute. */
const manyFailures = 4

/**
 * Nobody knows yet what a query answers, but it is asked for. After half a minute the answer is missing: the
 * rider then goes on without it, and so they do when it was refused. The next screen doesn't wait once more.
 */
export function useIsAwaited({ data, error, errorUpdateCount }: Known, isWanted = true): boolean {
  const isUnknown = isWanted && data === undefined && (!error || isAnswerMissing(error))
  const [isMissing, setMissing] = useState(errorUpdateCount >= manyFailures)
  useEffect(() => {
    if (!isUnknown) return
    const patience = setTimeout(() => setMissing(true), patienceMs)
    return () => {
      clearTimeout(patience)
      setMissing(false)
    }
  }, [isUnknown])
  return isUnknown && !isMissing
}
