import { DAY } from '@quillon/time/units'

import { keyValueStore } from '@/device/key-value-store'
import { storeReview } from '@/device/store-review'

import { AppStoreReviewHelper } from './AppStoreReviewHelper'

jest.mock('@/device/store-review')

const { incrementPositiveReviews: like, resetPositiveReviews: dislike } = AppStoreReviewHelper

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date('2026-06-01T12:00:00Z'), doNotFake: ['setImmediate'] })
  jest.mocked(storeReview.isAvailable).mockResolvedValue(true)
  jest.mocked(storeReview.request).mockReset()
  await keyValueStore.write(AppStoreReviewHelper.STORAGE_KEY, 'null')
})
afterEach(() => jest.useRealTimers())

test('the store is asked after three good rides in a row, and then not for a third of a year', async () => {
  for (const say of [like, like, dislike, like, like]) await say()
  expect(storeReview.request).not.toHaveBeenCalled()
  await like()
  expect(storeReview.request).toHaveBeenCalledTimes(1)

  jest.setSystemTime(Date.now() + 121 * DAY * 1000)
  for (const say of [like, like, like, like]) await say()
  expect(storeReview.request).toHaveBeenCalledTimes(1)
  jest.setSystemTime(Date.now() + DAY * 1000)
  await like()
  expect(storeReview.request).toHaveBeenCalledTimes(2)
})
