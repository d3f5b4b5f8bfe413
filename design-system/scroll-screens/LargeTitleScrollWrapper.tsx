import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'

import { screenStyles } from './screenStyles'
import { ScreenHeader, type ScreenHeaderProps } from '../headers/ScreenHeader'
import { AboveKeyboard } from '../layout/AboveKeyboard'

export type LargeTitleScrollWrapperProps = ScreenHeaderProps & {
  children?: ReactNode
  /** Stays in view below the body: a `ButtonWrapper`. */
  footer?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** A fixed header row, where the title fades in once the large one is gone, over the screen's body. */
export const LargeTitleScrollWrapper = ({
  children,
  footer,
  style,
  ...header
}: LargeTitleScrollWrapperProps) => (
  <View style={style}>
    <ScreenHeader {...header} />
    <AboveKeyboard style={screenStyles.body}>{children}</AboveKeyboard>
    {footer}
  </View>
)
