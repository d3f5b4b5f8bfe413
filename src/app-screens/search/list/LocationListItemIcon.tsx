import { GlyphIconWrapper, type GlyphName } from '@/design-system/icons/GlyphIconWrapper'
import { IconCircle } from '@/design-system/icons/IconCircle'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { SuggestionType, type LocationSuggestion } from '../rules/LocationSuggestion'

const glyphs: Record<SuggestionType, GlyphName> = {
  stop: 'bus',
  setLocationOnMap: 'location-dot',
  placesPrediction: 'location-dot',
  favorite: 'star',
  place: 'location-dot',
  currentLocation: 'location',
  geocode: 'map-pin',
  recent: 'history',
  location: 'location-pin',
}

/** Whether the entry is a way to choose, and not a place of a list. */
export const isFixedEntry = ({ type }: LocationSuggestion) =>
  type === SuggestionType.SetLocationOnMap || type === SuggestionType.CurrentLocation

export const LocationListItemIcon = ({ item }: { item: LocationSuggestion }) =>
  isFixedEntry(item) ? (
    <IconCircle
      icon={glyphs[item.type]}
      size={32}
      innerIconSize={20}
      color={ThemeColors.backgroundPrimary}
      backgroundColor={ThemeColors.interactivePrimary}
    />
  ) : (
    <GlyphIconWrapper icon={glyphs[item.type]} size={20} />
  )
