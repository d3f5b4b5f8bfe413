import { useAccessibilityAnnouncement } from '../accessibility/useAccessibilityAnnouncement'

/** Speaks a field's error as it comes. */
export function useErrorAnnouncement(error: string | undefined, isEnabled: boolean) {
  useAccessibilityAnnouncement({ message: error, enabled: Boolean(error) && isEnabled })
}
