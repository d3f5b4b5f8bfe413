import { useAccessibilityAnnouncement } from '@/design-system/accessibility/useAccessibilityAnnouncement'
import { st } from '@/locales'

import { getSuggestionsCountTranslation } from '../rules/suggestionsCount'

type Search = {
  suggestions: readonly unknown[]
  isLoading: boolean
  isFetchingNextPage: boolean
  /** It stays so while the search is tried again by itself, which nobody has to hear of. */
  hasFailed: boolean
}

/** Tells who can't see the list of places what has become of the search. */
export function useSearchAnnouncement(
  { suggestions, isLoading, isFetchingNextPage, hasFailed }: Search,
  { enabled }: { enabled: boolean },
) {
  const outcome = [
    hasFailed && st.errors.errorOccurred(),
    // After a failure there may still be stops, or what was found before.
    (!hasFailed || suggestions.length > 0) && getSuggestionsCountTranslation(suggestions),
  ]
  useAccessibilityAnnouncement({
    message: isLoading ? st.screens.search.searching() : outcome.filter(Boolean).join(' '),
    enabled: enabled && !isFetchingNextPage,
    announcementDelay: 1000,
  })
}
