import { Resources } from '@quillon/api-client/vocabulary/resources'

/** Where the query cache holds the signed-in rider's profile. */
export const RiderMeQueryKey = [Resources.Riders, 'me'] as const
