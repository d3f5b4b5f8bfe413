import { useCallback, type ReactNode } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'

import { FollowingView } from '@/device/live-number'
import type { LiveNumber } from '@/device/live-number/types'

type Props = { position: LiveNumber; children: ReactNode }

/**
 * Stands on the sheet's top edge and rides with it. Touches beside its content are the map's. As high as
 * the window, with its content at the foot, so that what comes later never lies over the sheet.
 */
export function TopOfSheet({ position, children }: Props) {
  const { height } = useWindowDimensions()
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
      style={[styles.strip, { height }]}
    >
      {children}
    </FollowingView>
  )
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', top: 0, width: '100%', justifyContent: 'flex-end', zIndex: 999 },
})
