import type { Ref } from 'react'
import type { View, ViewProps } from 'react-native'

export type TransitionProperty =
  'opacity' | 'transform' | 'width' | 'height' | 'backgroundColor' | 'borderColor' | 'borderWidth'

export type TransitionViewProps = ViewProps & {
  ref?: Ref<View>
  /** Which change of the style takes time. Movement happens at once for those who want less of it. */
  property: TransitionProperty | TransitionProperty[]
  duration?: number
}

const movements: unknown[] = ['transform', 'height'] satisfies TransitionProperty[]

export function transitionStyle(
  { property, duration = 300 }: Pick<TransitionViewProps, 'property' | 'duration'>,
  isMotionReduced: boolean,
) {
  const time = movements.includes(property) && isMotionReduced ? 0 : duration
  return { transitionProperty: property, transitionDuration: `${time}ms` } as const
}
