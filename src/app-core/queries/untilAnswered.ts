import { isAnswerMissing } from '../errors/actionErrors'
import { pauseAfter } from '../poller/patience'

type Known = {
  data?: { isIncomplete?: boolean }
  error: unknown
  dataUpdateCount: number
  errorUpdateCount: number
}

/** How often a query has failed since its last answer, and how many outcomes it had by then. */
const failures = new WeakMap<object, { count: number; outcomes: number }>()

function countFailures(query: { state: object }): number {
  const { data, error, dataUpdateCount, errorUpdateCount } = query.state as Known
  const outcomes = dataUpdateCount + errorUpdateCount
  const last = failures.get(query)
  // While it is asked again, the query doesn't tell what came of it before.
  if (last?.outcomes === outcomes) return last.count
  const hasFailed = isAnswerMissing(error) || Boolean(data?.isIncomplete)
  const count = hasFailed ? (last?.count ?? 0) + 1 : 0
  failures.set(query, { count, outcomes })
  return count
}

/**
 * For a query that is asked regularly, or whose failure the screen hides: without a clear answer it is asked
 * again in a moment, ever more rarely, for as long as somebody looks. So is one made of several answers whose
 * data say `isIncomplete`. `usual` is the interval of one that is asked regularly anyway.
 *
 *     useQuery({ …, ...untilAnswered() })
 */
export const untilAnswered = (usual: number | false = false) => ({
  // One pause decides: tries of the query's own would come on top of it.
  retry: false,
  refetchInterval(query: { state: object }) {
    const count = countFailures(query)
    return count ? pauseAfter(count) : usual
  },
})
