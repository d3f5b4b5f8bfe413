import type { DimensionValue, StyleProp, ViewStyle } from 'react-native'

export type SvgPictureProps = {
  /** The whole picture as text, with a view box. */
  svg: string
  width: DimensionValue
  height: DimensionValue
  style?: StyleProp<ViewStyle>
  testID?: string
}
