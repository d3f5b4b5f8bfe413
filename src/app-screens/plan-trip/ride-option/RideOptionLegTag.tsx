import { Image, StyleSheet, View } from 'react-native'

import { getFixedLegMode } from '@/app-screens/booked-trips/rules/journeyTimeline'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { getTransitModeIcon } from '@/design-system/realtime/getTransitModeIcon'
import { getRouteColor, getRouteTextColor } from '@/design-system/realtime/routeColors'
import { Text } from '@/design-system/text/Text'
import { applyColor } from '@/design-system/theme/applyColor'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { MODE_ICON_SIZE_PX } from './legTags'
import { getModeLabel, getRideOptionRouteName } from '../rules/journeyModes'
import { isOnDemand, isWalk } from '../rules/optionLegKinds'
import type { OptionLeg } from '../rules/TripOptionRecord'

const texts = st.components.journey

type Props = {
  leg: OptionLeg
  /** What must be known before one can board. */
  warning?: string
}

/** One leg of an offered trip: the minutes of a walk, or the name of what carries the rider. */
export function RideOptionLegTag({ leg, warning }: Props) {
  const name = getRideOptionRouteName(leg)
  if (isWalk(leg)) {
    return (
      <View
        accessible
        role="img"
        aria-label={texts.walkDurationAccessibilityLabel({ minutes: name })}
        style={styles.walk}
      >
        <GlyphIconWrapper icon="walking" size={MODE_ICON_SIZE_PX} scaleWithFont />
        <Text variant="bodySmall">{name}</Text>
      </View>
    )
  }

  const backgroundColor = getRouteColor(leg.routeColor)
  const color = getRouteTextColor(applyColor(leg.routeTextColor, ''), backgroundColor)
  const modeLabel = getModeLabel(leg.mode)
  const label = texts.journeyTagAccessibilityLabel({ routeName: name, modeLabel }).trim()
  return (
    <View
      accessible
      role="img"
      aria-label={warning ? `${label}, ${warning}` : label}
      style={[styles.tag, { backgroundColor }]}
    >
      {isOnDemand(leg) ? (
        <BrandPicture photoUrl={leg.estimate?.serviceBrand?.photoUrl} />
      ) : (
        <GlyphIconWrapper
          icon={getTransitModeIcon(getFixedLegMode(leg))}
          size={MODE_ICON_SIZE_PX}
          color={color}
          scaleWithFont
        />
      )}
      {name ? (
        <Text variant="bodySmall" style={[styles.name, { color }]}>
          {name}
        </Text>
      ) : null}
      {warning && (
        <View style={styles.warning}>
          <GlyphIconWrapper icon="info-circle" size={16} color={ThemeColors.warningSecondary} />
        </View>
      )}
    </View>
  )
}

const BrandPicture = ({ photoUrl }: { photoUrl?: string | null }) =>
  photoUrl ? <Image source={{ uri: photoUrl }} style={styles.picture} /> : null

const styles = StyleSheet.create({
  walk: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
  },
  name: { flexShrink: 1 },
  picture: {
    width: MODE_ICON_SIZE_PX,
    height: MODE_ICON_SIZE_PX,
    borderRadius: MODE_ICON_SIZE_PX,
    backgroundColor: ThemeColors.backgroundPrimary,
  },
  warning: {
    position: 'absolute',
    top: -8,
    right: -8,
    borderRadius: 8,
    backgroundColor: ThemeColors.backgroundPrimary,
  },
})
