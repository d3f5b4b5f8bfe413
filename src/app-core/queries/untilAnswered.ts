import { isWorthAnotherTry } from './queryClient'
import { isAnswerMissing } from '../errors/actionErrors'
import { pauseAfter } from '../poller/patience'

type Known = {
  data?: { isIncomplete?: boolean }
  error: unknown
  dataUpdateCount: number
  errorUpdateCount: number
}

type Failures = { count: number; isRefused: boolean }

/** How a query has failed since its last answer, and how many outcomes it had by then. */
const failures = new WeakMap<object, Failures & { outcomes: number }>()

function lookAt(query: { state: object }): Failures {
  const { data, error, dataUpdateCount, errorUpdateCount } = query.state as Known
  const outcomes = dataUpdateCount + errorUpdateCount
  const last = failures.get(query)
  // While it is asked again, the query doesn't tell what came of it before.
  if (last?.outcomes === outcomes) return last
  const hasFailed = Boolean(error) || Boolean(data?.isIncomplete)
  const count = hasFailed ? (last?.count ?? 0) + 1 : 0
  const found = { count, isRefused: Boolean(error) && !isAnswerMissing(error), outcomes }
  failures.set(query, found)
  return found
}

/** Of a query that is asked regularly; it may depend on what is known. */
type Interval<State> = number | false | ((query: { state: State }) => number | false)

/**
 * For a query that is asked regularly, or whose failure the screen hides: without a clear answer it is asked
 * again in a moment, ever more rarely, for as long as somebody looks. So is one made of several answers whose
 * data say `isIncomplete`. `usual` is the interval of one that is asked regularly anyway: only that one goes
 * on after a refusal, as what isn't there may come. Each query needs options of its own.
 *
 *     useQuery({ …, ...untilAnswered() })
 */
export function untilAnswered<State extends object>(usual: Interval<State> = false) {
  let failuresTold = 0
  return {
    // Nobody is told of a hiccup. After that the pause alone decides: more tries would come on top of it.
    retry: (tries: number, error: Error) => tries + failuresTold === 0 && isWorthAnotherTry(error),
    retryDelay: pauseAfter(1),
    refetchInterval(query: { state: State }) {
      const { count, isRefused } = lookAt(query)
      failuresTold = count
      const interval = typeof usual === 'function' ? usual(query) : usual
      if (isRefused) return interval && Math.max(interval, pauseAfter(count))
      return count ? pauseAfter(count + 1) : interval
    },
  }
}
