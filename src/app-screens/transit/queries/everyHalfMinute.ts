import { StaleTime } from '@/app-core/queries/StaleTime'
import { untilAnswered } from '@/app-core/queries/untilAnswered'

/** Timetables with live times stay right for this long, and are of no use to who comes back later. */
export const everyHalfMinute = () => ({
  ...untilAnswered(StaleTime.THIRTY_SECONDS),
  refetchOnWindowFocus: true,
  staleTime: StaleTime.THIRTY_SECONDS,
  gcTime: StaleTime.THIRTY_SECONDS,
})
