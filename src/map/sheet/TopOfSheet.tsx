import { useCallback, useState, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'

import { FollowingView } from '@/device/live-number'
import type { LiveNumber } from '@/device/live-number/types'

type Props = { position: LiveNumber; children: ReactNode }

/** Stands on the sheet's top edge and rides with it. Touches beside its content are the map's. */
export function TopOfSheet({ position, children }: Props) {
  const [height, setHeight] = useState(0)
  const follow = useCallback(
    (top: number) => {
      'worklet'
      return top - height
    },
    [height],
  )
  return (
    <FollowingView
      number={position}
      follow={follow}
      pointerEvents="box-none"
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.strip, { opacity: height < 1 ? 0 : 1 }]}
    >
      {children}
    </FollowingView>
  )
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', top: 0, width: '100%', zIndex: 999 },
})
