import type { ViewProps } from 'react-native'

/** One of the animations named beside `AnimatedRow`; what it is made of differs by platform. */
export type RowAnimation = object

export type AnimatedRowProps = ViewProps & {
  entering?: RowAnimation
  exiting?: RowAnimation
  layout?: RowAnimation
}
