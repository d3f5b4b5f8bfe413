/** In milliseconds. */
export const DEFAULT_SCREEN_ANIMATION_DURATION = 300

/**
 * The gesture runs along the slide: what came from below is swiped down.
 */
export const SLIDE_FROM_BOTTOM_ANIMATION_CONFIG = {
  animation: 'slide_from_bottom',
  gestureDirection: 'vertical',
  animationDuration: DEFAULT_SCREEN_ANIMATION_DURATION,
} as const

/**
 * `animationMatchesGesture` makes the swipe back use this animation too.
 */
export const SLIDE_FROM_RIGHT_ANIMATION_CONFIG = {
  animation: 'slide_from_right',
  gestureDirection: 'horizontal',
  animationDuration: DEFAULT_SCREEN_ANIMATION_DURATION,
  animationMatchesGesture: true,
} as const
