import type { EnumValue } from '@quillon/schema/defineEnum'

/** What a screen knows about its data; a query's result fits. */
export type LoadedData<Data> = {
  data: Data | undefined
  error: { message: string } | null
  refetch: () => unknown
  isFetching?: boolean
  /** It was answered or failed since the screen opened: while it is asked again, a query forgets its error. */
  isFetchedAfterMount?: boolean
  /** It was answered, though the screen may hold that back for a moment. */
  isSuccess?: boolean
  /** Whether it waits for a connection. */
  isPaused?: boolean
}

export const ContentState = {
  Loading: 'loading',
  Failed: 'failed',
  Empty: 'empty',
  Filled: 'filled',
} as const
export type ContentState = EnumValue<typeof ContentState>

const hasNothing = (data: unknown) => Array.isArray(data) && data.length === 0

/** What was seen once stays on screen until there is news: neither data nor a failure goes with a new attempt. */
export function contentStateOf<Data>(
  {
    data,
    error,
    isPaused,
    isFetchedAfterMount,
    isSuccess,
  }: Omit<LoadedData<Data>, 'refetch' | 'isFetching'>,
  isEmpty: (data: Data) => boolean = hasNothing,
): ContentState {
  if (data !== undefined) return isEmpty(data) ? ContentState.Empty : ContentState.Filled
  const hasFailed = error || (isFetchedAfterMount && !isSuccess)
  return hasFailed || isPaused ? ContentState.Failed : ContentState.Loading
}
