import { useLayoutEffect, useRef, useState } from 'react'
import { View } from 'react-native'

import { MovingNumber } from './MovingNumber'
import type { FollowingViewProps } from './types'

export const useLiveNumber = (start: number) => useState(() => new MovingNumber(start))[0]

export function FollowingView({ number, follow, ...rest }: FollowingViewProps) {
  const element = useRef<View>(null)
  useLayoutEffect(
    () => (number as MovingNumber).follow(element.current as unknown as HTMLElement, follow),
    [number, follow],
  )
  return <View {...rest} ref={element} />
}
