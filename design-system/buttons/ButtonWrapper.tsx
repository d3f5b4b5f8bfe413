import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { useSafeAreaInsetsWithDefault } from '../layout/useSafeAreaInsetsWithDefault'
import { ThemeColors } from '../theme/ThemeColors'

type Props = { children?: ReactNode; styles?: StyleProp<ViewStyle> }

/** The bar at a screen's end that holds its button, clear of the phone's own bar. */
export function ButtonWrapper({ children, styles }: Props) {
  const { bottom } = useSafeAreaInsetsWithDefault()
  return <View style={[bar.container, { paddingBottom: bottom }, styles]}>{children}</View>
}

const bar = StyleSheet.create({
  container: {
    padding: 16,
    backgroundColor: ThemeColors.backgroundPrimary,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ThemeColors.borderSecondary,
  },
})
