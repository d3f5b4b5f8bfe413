import type { ReactNode } from 'react'
import { KeyboardAvoidingView, View, type StyleProp, type ViewStyle } from 'react-native'

import { screenStyles } from './screenStyles'
import { ScreenHeader, type ScreenHeaderProps } from '../headers/ScreenHeader'

export type LargeTitleScrollWrapperProps = ScreenHeaderProps & {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/**
 * A fixed header row, where the title fades in once the large one is gone, over the screen's body. The
 * body ends where a phone's keyboard begins: Android no longer makes room for it either.
 */
export const LargeTitleScrollWrapper = ({
  children,
  style,
  ...header
}: LargeTitleScrollWrapperProps) => (
  <View style={style}>
    <ScreenHeader {...header} />
    <KeyboardAvoidingView behavior="padding" style={screenStyles.body}>
      {children}
    </KeyboardAvoidingView>
  </View>
)
