import { act, renderHook, waitFor } from '@testing-library/react-native'

import { queryClient } from '@/app-core/queries/queryClient'
import { QueryCache } from '@/testing/QueryCache'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { useListPagedRequests } from './useListPagedRequests'

const platform = startPlatform({ world: 'many-trips' })
const { agency } = signIn(platform)
const [ride] = agency.requests.all

test.each([
  [25, 3],
  [20, 2],
  [0, 1],
])('%i rides are read in %i pages', async (total, pages) => {
  for (const request of agency.requests.all) agency.requests.remove(request)
  for (let count = 0; count < total; count++) {
    agency.requests.add({ ...ride!, ...platform.getWorld().stamp() })
  }
  queryClient.clear()
  platform.requests.length = 0
  const { result } = renderHook(() => useListPagedRequests({}), { wrapper: QueryCache })
  await waitFor(() => expect(result.current.isSuccess).toBe(true))
  while (result.current.hasNextPage) await act(() => result.current.fetchNextPage())

  const ids = result.current.data!.pages.flat().map(({ id }) => id)
  expect(new Set(ids).size).toBe(total)
  expect(platform.requests).toHaveLength(pages)
})
