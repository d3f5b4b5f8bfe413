import { Stack } from 'expo-router'

import { QueryCache } from './QueryCache'

/** The layout of screens that read queries: `renderRouter({ _layout: QueryStack, … })`. */
export const QueryStack = () => (
  <QueryCache>
    <Stack />
  </QueryCache>
)
