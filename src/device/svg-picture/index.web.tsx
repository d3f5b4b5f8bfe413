import { View } from 'react-native'

import type { SvgPictureProps } from './types'

const fill = { display: 'block', width: '100%', height: '100%' }

export const SvgPicture = ({ svg, width, height, style, testID }: SvgPictureProps) => (
  <View aria-hidden testID={testID} style={[{ width, height }, style]}>
    <img
      alt=""
      draggable={false}
      src={`data:image/svg+xml,${encodeURIComponent(svg)}`}
      style={fill}
    />
  </View>
)
