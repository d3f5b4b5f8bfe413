import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { PulseView } from '@/design-system/motion/PulseView'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { TurningView } from '@/device/compass'
import type { LiveNumber } from '@/device/live-number/types'

type Props = {
  iconSize?: number
  /** Whether the position is being sent. */
  enabled?: boolean
  heading?: LiveNumber<number | null>
  style?: StyleProp<ViewStyle>
}

/** The glyph points to the north-east. */
const ICON_DEFAULT_ROTATION_DEGREES = 45

/** An arrow that points where the rider looks. */
export function LocationHeadingIndicator({ iconSize = 24, enabled = true, heading, style }: Props) {
  const size = iconSize + 16
  const disc = { width: size, height: size, borderRadius: size / 2 }
  return (
    <View aria-hidden style={[disc, styles.frame, style]}>
      {enabled && <PulseView style={[StyleSheet.absoluteFill, disc, styles.blue]} />}
      <TurningView
        heading={enabled ? heading : undefined}
        drawnAt={ICON_DEFAULT_ROTATION_DEGREES}
        style={[disc, styles.frame, enabled && styles.blue]}
      >
        <GlyphIconWrapper
          icon="location-arrow"
          size={iconSize}
          color={enabled ? ThemeColors.contentInvertedPrimary : ThemeColors.accentBluePrimary}
        />
      </TurningView>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center' },
  blue: { backgroundColor: ThemeColors.accentBluePrimary },
})
