import { QueryClient } from '@tanstack/react-query'

import { findIdInCache, findInPagedCache, startFromList } from './findInCache'
import { PagedDataHelper } from './PagedDataHelper'
import { isOnline } from './queryClient'
import { connection } from '../clients/connection'

test.each([
  [false, true, false],
  [true, false, true],
  [null, false, false],
  [null, null, true],
])('connected %s, internet %s: online %s', (isConnected, isInternetReachable, expected) => {
  expect(isOnline({ isConnected, isInternetReachable })).toBe(expected)
})

test('a detail is found in the lists that are cached below its key', () => {
  const cache = new QueryClient()
  cache.setQueryData(['tickets', 'none'], null)
  cache.setQueryData(['tickets', 'one'], { id: 'a', from: 'single' })
  cache.setQueryData(['tickets', 'list'], [{ id: 'b' }, { id: 'a', from: 'list' }])
  cache.setQueryData(['tickets', 'paged'], { pages: [{}, null, { data: [{ id: 'c' }] }] })
  cache.setQueryData(['passes'], [{ id: 'd' }])

  expect(findIdInCache(cache, ['tickets'], 'a')).toEqual({ id: 'a', from: 'single' })
  expect(findIdInCache(cache, ['tickets'], 'd')).toBeUndefined()
  const isC = ({ id }: { id: string }) => id === 'c'
  expect(findInPagedCache(cache, ['tickets'], isC)).toEqual({ id: 'c' })
  cache.clear()
})

test('a record is what a list has told of it, until an outdated list makes it be asked for', async () => {
  const cache = new QueryClient()
  const { initialData, initialDataUpdatedAt } = startFromList(cache, ['passes'], 'a')
  cache.setQueryData(['passes', 'a'], { id: 'a', from: 'single' })
  expect(initialData()).toBeUndefined()
  cache.setQueryData(['passes', {}], [{ id: 'a', from: 'list' }], { updatedAt: 1000 })
  expect(initialData()).toEqual({ id: 'a', from: 'list' })
  expect(initialDataUpdatedAt()).toBe(1000)
  await cache.invalidateQueries({ queryKey: ['passes'] })
  expect(initialData()).toEqual({ id: 'a', from: 'list' })
  expect(initialDataUpdatedAt()).toBe(0)
  cache.clear()
})

describe('reading a whole list', () => {
  const getData = jest.spyOn(PagedDataHelper, 'getData')
  type Page = { skip: number; limit: number }
  const answerFrom = (total: number) =>
    (async (_path: string, _token: string, { skip, limit }: Page) => ({
      data: Array.from({ length: Math.min(limit, total - skip) }, (_row, index) => skip + index),
    })) as unknown as typeof PagedDataHelper.getData

  beforeEach(() => {
    getData.mockReset()
    connection.userOrgToken = 'token'
  })

  test.each([
    [120, 3],
    [100, 3],
  ])('%i rows take %i requests', async (total, requests) => {
    getData.mockImplementation(answerFrom(total))
    expect(await PagedDataHelper.getDataWithPagination('services')).toHaveLength(total)
    expect(getData).toHaveBeenCalledTimes(requests)
  })

  test('ends with the session in which it began', async () => {
    getData.mockImplementation((...args) => {
      connection.userOrgToken = 'another'
      return answerFrom(120)(...args)
    })
    expect(await PagedDataHelper.getDataWithPagination('services')).toHaveLength(50)
    connection.userOrgToken = null
    expect(await PagedDataHelper.getDataWithPagination('services')).toEqual([])
  })
})
