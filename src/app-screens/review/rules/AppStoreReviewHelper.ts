import { Time } from '@quillon/time/Time'
import { DAY } from '@quillon/time/units'

import { Logger } from '@/app-core/logging/Logger'
import { deviceRecords } from '@/app-core/persistence/deviceRecords'
import { isNumber, orNull } from '@/app-core/persistence/savedValues'
import { storeReview } from '@/device/store-review'

type PromptState = { positiveReviewsCount: number; lastReviewRequestTs: number | null }

const isCount = (saved: unknown): saved is number => isNumber(saved) && saved >= 0
const isTs = orNull(isNumber)

/** Invites riders who like their rides to rate the app in its store, a few times a year at most. */
export const AppStoreReviewHelper = {
  STORAGE_KEY: '@app_store_reviews_state',
  REQUIRED_POSITIVE_REVIEWS: 3,
  MIN_DAYS_BETWEEN_REQUESTS: Math.round(365 / 3),

  async incrementPositiveReviews() {
    const state = await AppStoreReviewHelper.loadState()
    const positiveReviewsCount = state.positiveReviewsCount + 1
    // The count stays below until the store has been asked.
    if (positiveReviewsCount >= AppStoreReviewHelper.REQUIRED_POSITIVE_REVIEWS) {
      return AppStoreReviewHelper.requestReview()
    }
    return AppStoreReviewHelper.saveState({ ...state, positiveReviewsCount })
  },

  async resetPositiveReviews() {
    const state = await AppStoreReviewHelper.loadState()
    await AppStoreReviewHelper.saveState({ ...state, positiveReviewsCount: 0 })
  },

  async requestReview() {
    if (!(await storeReview.isAvailable())) return
    const { lastReviewRequestTs } = await AppStoreReviewHelper.loadState()
    const nowTs = Time.getNowTs()
    const waitingDays = AppStoreReviewHelper.MIN_DAYS_BETWEEN_REQUESTS
    if (lastReviewRequestTs && (nowTs - lastReviewRequestTs) / DAY < waitingDays) return
    await storeReview.request()
    await AppStoreReviewHelper.saveState({ positiveReviewsCount: 0, lastReviewRequestTs: nowTs })
  },

  /** What makes no sense counts as never saved. */
  async loadState(): Promise<PromptState> {
    try {
      const saved = await deviceRecords.read(AppStoreReviewHelper.STORAGE_KEY)
      const { positiveReviewsCount, lastReviewRequestTs } = saved ?? {}
      return {
        positiveReviewsCount: isCount(positiveReviewsCount) ? positiveReviewsCount : 0,
        lastReviewRequestTs: isTs(lastReviewRequestTs) ? lastReviewRequestTs : null,
      }
    } catch (error) {
      Logger.info('Failed to load stored app store review state', { error })
      return { positiveReviewsCount: 0, lastReviewRequestTs: null }
    }
  },

  async saveState(state: PromptState) {
    try {
      await deviceRecords.write(AppStoreReviewHelper.STORAGE_KEY, state)
    } catch (error) {
      Logger.info('Error while saving app store review state', { error })
    }
  },
}
