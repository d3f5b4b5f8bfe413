import { StyleSheet, type ViewStyle } from 'react-native'

type Animation = {
  animationKeyframes: { from?: object; to?: object }
  animationDuration?: string
  animationTimingFunction?: string
  animationIterationCount?: 'infinite'
}

/** An animation for a browser's view. Keyframes reach the page by a style sheet only: inline they are dropped. */
export const defineAnimation = (animation: Animation) =>
  StyleSheet.create({ animation: animation as ViewStyle }).animation
