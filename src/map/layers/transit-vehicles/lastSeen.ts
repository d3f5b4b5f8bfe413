import { Time } from '@quillon/time/Time'

import { MINUTE } from '@/app-core/time/constants'
import { st } from '@/locales'

/** How old a position is. A clock that is a little behind mustn't show it as one to come. */
export function getLastSeenText(lastSeenTs?: number) {
  if (!lastSeenTs) return undefined
  const seconds = Math.max(Time.getNowTs() - lastSeenTs, 0)
  const texts = st.screens.journey.journeyNavigator
  return seconds < MINUTE
    ? texts.secondsAgo({ seconds })
    : texts.minutesAgo({ minutes: Math.floor(seconds / MINUTE) })
}
