import { QueryClientProvider } from '@tanstack/react-query'
import type { ReactNode } from 'react'

import { queryClient } from '@/app-core/queries/queryClient'

/** Stands around whatever reads queries, as around the whole app: `renderHook(useIt, { wrapper: QueryCache })`. */
export const QueryCache = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
)
