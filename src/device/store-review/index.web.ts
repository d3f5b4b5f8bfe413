import type { StoreReview } from './types'

/** No store has brought the app to a browser. */
export const storeReview: StoreReview = {
  isAvailable: async () => false,
  request: async () => undefined,
}
