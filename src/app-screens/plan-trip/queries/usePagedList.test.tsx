import { QueryClientProvider } from '@tanstack/react-query'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'

import { ApiClientBuilder, type ApiClient } from '@/app-core/clients/ApiClientBuilder'
import { queryClient } from '@/app-core/queries/queryClient'

import { useListPagedRequests } from './useListPagedRequests'

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
)
afterAll(() => queryClient.clear())

test.each([
  [25, [0, 10, 20]],
  [20, [0, 10]],
  [0, [0]],
])('%i rides are read in pages', async (total, expected) => {
  const list = jest.fn(async ({ limit, skip }) => ({ total, limit, skip, data: [{ id: skip }] }))
  const client = { requests: { list } } as unknown as ApiClient
  jest.spyOn(ApiClientBuilder, 'build').mockReturnValue(client)

  const { result } = renderHook(() => useListPagedRequests({ status: `${total}` }), { wrapper })
  await waitFor(() => expect(result.current.isSuccess).toBe(true))
  for (let tries = 0; result.current.hasNextPage && tries < 5; tries++) {
    await act(() => result.current.fetchNextPage())
    await waitFor(() => expect(result.current.isFetching).toBe(false))
  }
  expect(list.mock.calls.map(([query]) => query.skip)).toEqual(expected)
  expect(result.current.data?.pages.flat()).toHaveLength(expected.length)
})
