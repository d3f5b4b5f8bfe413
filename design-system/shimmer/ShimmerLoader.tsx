import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

import { ShimmerList } from './ShimmerList'
import { AnimatedRow, ListItemEnteringAnimation } from '../motion/listAnimations'

export type ShimmerLoaderProps = {
  loading?: boolean
  enabled?: boolean
  /** Whether the placeholder follows the content, such as on a list's next page, or replaces it. */
  loadWithChildren?: boolean
  shimmer?: ReactNode
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  testID?: string
  loaderTestID?: string
}

/** Shows a placeholder for as long as something loads. */
export function ShimmerLoader({
  loading = false,
  enabled = true,
  loadWithChildren = true,
  shimmer = <ShimmerList />,
  children,
  style,
  testID,
  loaderTestID,
}: ShimmerLoaderProps) {
  const isLoading = loading && enabled
  const isAlone = isLoading && !loadWithChildren
  return (
    <AnimatedRow
      key={isAlone ? 'placeholder' : 'content'}
      entering={ListItemEnteringAnimation}
      style={style}
      testID={isAlone ? loaderTestID : testID}
    >
      {!isAlone && children}
      {isLoading && shimmer}
    </AnimatedRow>
  )
}
