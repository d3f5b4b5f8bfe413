import { TimeUnits, toMilliseconds } from '@quillon/time/units'

import { isAnswerUnclear } from '../errors/actionErrors'

const pause = toMilliseconds(5, TimeUnits.Seconds)

/** Nobody knows yet, but it is asked for: from what isn't there nothing follows. */
export const isAwaited = ({ data, error }: { data: unknown; error: unknown }) =>
  data === undefined && (!error || isAnswerUnclear(error))

type Known = { data?: { isIncomplete?: boolean }; error: unknown }

/**
 * For a query whose failure the screen hides: without a clear answer it is asked again in a moment, for as
 * long as somebody looks. So is one made of several answers whose data say `isIncomplete`. `usual` is the
 * interval of one that is asked regularly anyway.
 *
 *     useQuery({ …, refetchInterval: untilAnswered() })
 */
export const untilAnswered =
  (usual: number | false = false) =>
  // Named closer, the state would tell the compiler what type a query's errors are of.
  ({ state }: { state: object }) => {
    const { data, error } = state as Known
    return isAnswerUnclear(error) || data?.isIncomplete ? pause : usual
  }
