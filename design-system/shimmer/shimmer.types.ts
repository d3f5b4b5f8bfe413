/*
 * Holds what the native and the browser's band share: the types that both fit, the default timing
 * and the gradient. The clock's type says nothing of its content, so only the band that belongs to
 * a clock's hook can read it.
 */
import type { ComponentType } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const ShimmerDirection = defineEnum(['leftToRight', 'rightToLeft'])
export type ShimmerDirection = EnumValue<typeof ShimmerDirection>

export type Sweep = {
  direction: ShimmerDirection
  /** Of one sweep, in milliseconds. */
  duration: number
}

/** What bands that move in step have in common. */
export type ShimmerClock = object

export type UseShimmerClock = (sweep: Sweep & { isNeeded?: boolean }) => ShimmerClock

export type ShimmerBandProps = Sweep & {
  clock: ShimmerClock
  colors: readonly string[]
  style?: StyleProp<ViewStyle>
}
export type ShimmerBandType = ComponentType<ShimmerBandProps>

export const defaultSweep: Sweep = { direction: ShimmerDirection.LeftToRight, duration: 1500 }
/**
 * The colours a, b and a give `linear-gradient(90deg, a,b,a)`.
 */
export const gradientOf = (colors: readonly string[]) => `linear-gradient(90deg, ${colors.join()})`
