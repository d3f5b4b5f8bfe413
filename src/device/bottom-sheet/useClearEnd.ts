import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

const usualMargin = 16

/** What stands in a sheet ends clear of the phone's own bar, unless its `paddingBottom` says otherwise. */
export function useClearEnd(style: StyleProp<ViewStyle>): ViewStyle {
  const { bottom } = useSafeAreaInsets()
  const given = StyleSheet.flatten(style)
  // It stands last: in browsers a later `padding` would replace it.
  return { ...given, paddingBottom: given?.paddingBottom ?? Math.max(bottom, usualMargin) }
}
