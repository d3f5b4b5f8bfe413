import Pdf from 'react-native-pdf'

import type { PdfViewProps } from './types'

/** Shows the pages of a PDF file below each other, each as wide as the view. */
export const PdfView = ({ uri, scale, style }: PdfViewProps) => (
  <Pdf
    source={{ uri }}
    fitPolicy={0}
    spacing={8}
    scale={scale}
    minScale={scale}
    showsHorizontalScrollIndicator={false}
    trustAllCerts={false}
    style={style}
  />
)
