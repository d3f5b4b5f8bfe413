import type { Ref } from 'react'
import type { View, ViewProps } from 'react-native'

/** One of the animations named beside `AnimatedRow`; what it is made of differs by platform. */
export type RowAnimation = object

export type AnimatedRowProps = ViewProps & {
  ref?: Ref<View>
  entering?: RowAnimation
  exiting?: RowAnimation
  layout?: RowAnimation
}
