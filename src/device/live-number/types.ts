import type { ComponentType } from 'react'
import type { ViewProps } from 'react-native'

/** A number that changes with a finger or a sensor and renders nothing anew: read it when needed. */
export type LiveNumber<Value = number> = { get: () => Value }

export type FollowingViewProps = ViewProps & {
  number: LiveNumber
  /** How far down the view stands for a value of the number. Begins with "worklet". */
  follow: (value: number) => number
}

/** Phones move such views without the script thread, browsers without rendering. */
export type LiveNumberModule = {
  useLiveNumber: (start: number) => LiveNumber
  FollowingView: ComponentType<FollowingViewProps>
}
