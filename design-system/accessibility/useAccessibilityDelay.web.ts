/** Readers start where the page puts the focus, so nothing needs to stay hidden until then. */
export const useAccessibilityDelay = (_options?: { delay?: number }) => true
