import { applyOpacity } from '@/design-system/theme/applyOpacity'

import { Polyline, type PolylineProps } from './Polyline'

export type BorderedPolylineProps = PolylineProps & {
  strokeColor: string
  /** Of both sides together. */
  borderWidth?: number
  /** The stroke's own unless given. */
  borderColor?: string
  borderOpacity?: number
}

/** A pale line between two edges, which stands out from streets of any colour. */
export const BorderedPolyline = ({
  strokeColor,
  strokeWidth = 4,
  borderWidth = 2,
  borderColor = strokeColor,
  opacity,
  borderOpacity = opacity,
  ...line
}: BorderedPolylineProps) => (
  <>
    <Polyline
      {...line}
      strokeColor={borderColor}
      strokeWidth={strokeWidth + borderWidth}
      opacity={borderOpacity}
    />
    <Polyline {...line} strokeColor={applyOpacity(strokeColor, 0.3)} strokeWidth={strokeWidth} />
  </>
)
