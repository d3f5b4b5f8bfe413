import { View } from 'react-native'
import { SvgXml } from 'react-native-svg'

import type { SvgPictureProps } from './types'

export const SvgPicture = ({ svg, width, height, style, testID }: SvgPictureProps) => (
  <View aria-hidden testID={testID} style={[{ width, height }, style]}>
    <SvgXml xml={svg} width="100%" height="100%" />
  </View>
)
