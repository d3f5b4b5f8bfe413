import { isAnswerUnclear } from '../errors/actionErrors'

const pauseMs = 5000

type Answered = { data: unknown; error: Error | null }

/** Nobody knows yet, but it is asked for: from what isn't there nothing follows. */
export const isAwaited = ({ data, error }: Answered) =>
  data === undefined && (!error || isAnswerUnclear(error))

/**
 * For a query whose failure no screen tells: without a clear answer it is asked again for as long as
 * a screen is open that needs it.
 *
 *     useQuery({ queryKey, queryFn, ...askedAgain })
 */
export const askedAgain = {
  refetchInterval: ({ state }: { state: { error: Error | null } }) =>
    state.error && isAnswerUnclear(state.error) ? pauseMs : false,
} as const
