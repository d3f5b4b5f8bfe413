import type { StyleProp, ViewStyle } from 'react-native'

export type PdfViewProps = {
  uri: string
  /** Of the first view, as a share of the width; it can't be made smaller. */
  scale: number
  style?: StyleProp<ViewStyle>
}
