import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

import { LargeScrollTitle, type LargeScrollTitleProps } from './LargeScrollTitle'

export type LargeTitleFlatListHeaderProps = Pick<
  LargeScrollTitleProps,
  'handleSetLargeTitleHeight' | 'isLoading'
> & {
  title?: string
  largeTitleStyle?: StyleProp<ViewStyle>
  additionalHeader?: ReactNode
  hideLargeTitle?: boolean
}

/** The large title as the head of a list, above whatever head the list has of its own. */
export const LargeTitleFlatListHeader = ({
  title,
  largeTitleStyle,
  additionalHeader,
  hideLargeTitle = false,
  ...rest
}: LargeTitleFlatListHeaderProps) => (
  <>
    {!hideLargeTitle && (
      <LargeScrollTitle {...rest} style={largeTitleStyle}>
        {title}
      </LargeScrollTitle>
    )}
    {additionalHeader}
  </>
)
