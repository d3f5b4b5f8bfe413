/*
 * Shows a person as a circle with the best that is at hand: the photo if there is a URL, else an
 * icon, else initials. An icon wins over initials, and since one is set by default, initials need
 * an explicit null.
 */
import {
  Image,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native'

import { GlyphIconWrapper, type GlyphIcon } from '../icons/GlyphIconWrapper'
import { Text } from '../text/Text'
import { UserNameFormatter, type PersonName } from '../text/UserNameFormatter'
import { ThemeColors } from '../theme/ThemeColors'

export type ProfileImageProps = {
  user?: PersonName & { photoUrl?: string | null }
  /** Stands in for a photo; without one the initials do. */
  icon?: GlyphIcon | null
  /** Of the whole picture, in points. */
  height?: number
  /**
   * Doesn't follow the height: a larger circle keeps an icon of 16 unless told otherwise.
   */
  iconSize?: number
  initialsContainerStyle?: StyleProp<ViewStyle>
  initialsStyle?: StyleProp<TextStyle>
}

/** A person's picture in a circle. */
export function ProfileImage({
  user = {},
  icon = 'user',
  height = 40,
  iconSize = 16,
  initialsContainerStyle,
  initialsStyle,
}: ProfileImageProps) {
  // The default of 40 covers only a missing height; a height of 0 ends up here and gives 52.
  const size = height || 52
  const circle = { width: size, height: size, borderRadius: size }
  if (user.photoUrl) {
    return (
      <Image
        // Another photo must not appear in the frame of the one before.
        key={user.photoUrl}
        source={{ uri: user.photoUrl }}
        resizeMode="cover"
        style={circle}
      />
    )
  }
  // A height of 40 gives letters of 14 on a line of 16.8; a height of 0 gives 20 on 24.
  const fontSize = height ? 0.35 * height : 20
  // Left empty when there is an icon. A name that yields no initials falls back to the 'user' icon
  // below.
  const initials = icon ? '' : UserNameFormatter.getInitials(user)
  return (
    <View style={[styles.placeholder, circle, initialsContainerStyle]}>
      {initials ? (
        <Text
          textCenter
          maxFontSizeMultiplier={1}
          style={[{ fontSize, lineHeight: 1.2 * fontSize }, initialsStyle]}
        >
          {initials}
        </Text>
      ) : (
        <GlyphIconWrapper icon={icon || 'user'} size={iconSize} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  placeholder: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ThemeColors.backgroundTertiary,
  },
})
