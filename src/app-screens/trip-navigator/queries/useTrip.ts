import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import type { TripType } from '@/app-core/routing/tripVocabulary'
import { useGetTrip } from '@/app-screens/plan-trip/queries/useGetTrip'
import { ACTIVE_REQUEST_REFRESH_INTERVAL_MS } from '@/app-screens/plan-trip/rules/requestStatus'

/** The platform knows no such trip. */
export const isMissing = (error: unknown) =>
  ErrorHelper.isNetworkError(error) && error.response.status === 404

/** A booked trip as it goes. */
export const useTrip = (type: TripType, id: string) =>
  useGetTrip(type, id, {
    refetchInterval: ({ state }) =>
      isMissing(state.error) ? false : ACTIVE_REQUEST_REFRESH_INTERVAL_MS,
    // The next look is due in a moment.
    retry: false,
  })
