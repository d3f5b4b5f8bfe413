import { View } from 'react-native'

import type { PdfViewProps } from './types'

/** Browsers bring a viewer of their own. */
export const PdfView = ({ uri, style }: PdfViewProps) => (
  <View style={style}>
    <iframe src={uri} title="PDF" style={{ flexGrow: 1, border: 0 }} />
  </View>
)
