import { TimeUnits, toMilliseconds } from '@quillon/time/units'

import { isAnswerUnclear } from '../errors/actionErrors'

const pause = toMilliseconds(5, TimeUnits.Seconds)

/**
 * For a query whose failure the screen hides: without a clear answer it is asked again in a moment, for as
 * long as somebody looks. `usual` is the interval of one that is asked regularly anyway.
 *
 *     useQuery({ …, refetchInterval: untilAnswered() })
 */
export const untilAnswered =
  (usual: number | false = false) =>
  ({ state: { error } }: { state: { error: unknown } }) =>
    isAnswerUnclear(error) ? pause : usual
