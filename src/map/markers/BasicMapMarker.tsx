import { View, type StyleProp, type ViewStyle } from 'react-native'

import { ThemeColors } from '@/design-system/theme/ThemeColors'

type Props = {
  /** The diameter. */
  size: number
  /** Of the ring. */
  color?: string
  backgroundColor?: string
  style?: StyleProp<ViewStyle>
}

/** A filled circle in a ring. */
export const BasicMapMarker = ({
  size,
  color = ThemeColors.contentPrimary,
  backgroundColor = ThemeColors.backgroundPrimary,
  style,
}: Props) => (
  <View
    style={[
      {
        width: size,
        height: size,
        borderRadius: size / 2,
        borderWidth: 2,
        borderColor: color,
        backgroundColor,
      },
      style,
    ]}
  />
)
