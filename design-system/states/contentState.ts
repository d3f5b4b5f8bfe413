import type { EnumValue } from '@quillon/schema/defineEnum'

/** What a screen knows about its data; a query's result fits. */
export type LoadedData<Data> = {
  data: Data | undefined
  error: { message: string } | null
  refetch: () => unknown
  isFetching?: boolean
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

/** Data once seen stay on screen: a later failure or a new attempt doesn't take them away. */
export function contentStateOf<Data>(
  { data, error, isPaused }: Pick<LoadedData<Data>, 'data' | 'error' | 'isPaused'>,
  isEmpty: (data: Data) => boolean = hasNothing,
): ContentState {
  if (data !== undefined) return isEmpty(data) ? ContentState.Empty : ContentState.Filled
  return error || isPaused ? ContentState.Failed : ContentState.Loading
}
