/** A movement that swings a little beyond its end. */
export const springTiming = { transitionTimingFunction: 'cubic-bezier(0.34, 1.56, 0.64, 1)' }
