import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { ThemeColors } from '../theme/ThemeColors'

type Props = { children?: ReactNode; styles?: StyleProp<ViewStyle> }

/** The bar at a screen's end that holds its button. */
export const ButtonWrapper = ({ children, styles }: Props) => (
  <View style={[bar.container, styles]}>{children}</View>
)

const bar = StyleSheet.create({
  container: {
    padding: 16,
    backgroundColor: ThemeColors.backgroundPrimary,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ThemeColors.borderSecondary,
  },
})
