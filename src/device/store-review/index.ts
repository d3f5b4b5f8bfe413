import { isAvailableAsync, requestReview } from 'expo-store-review'

import type { StoreReview } from './types'

/** The app store's own dialog for rating the app. */
export const storeReview: StoreReview = { isAvailable: isAvailableAsync, request: requestReview }
