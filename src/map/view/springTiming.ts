import { cubicBezier } from 'react-native-reanimated'

/** A movement that swings a little beyond its end. */
export const springTiming = { transitionTimingFunction: cubicBezier(0.34, 1.56, 0.64, 1) }
