import { memo } from 'react'
import { StyleSheet } from 'react-native'

import { controlRoles } from '@/design-system/accessibility/controlRoles'
import { ListItemButton } from '@/design-system/rows/ListItemButton'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { LocationListItemIcon } from './LocationListItemIcon'
import type { LocationSuggestion } from '../rules/LocationSuggestion'

type Props = {
  item: LocationSuggestion
  /** Where it stands in the list, from 0. */
  index: number
  count: number
  /** Whether the arrow keys have come to it. */
  active: boolean
  hasDivider: boolean
  onPress: (item: LocationSuggestion) => void
}

export const getItemId = (index: number) => `location-list-item-${index}`

/** A place to choose. */
export const LocationListItem = memo(function LocationListItem({
  item,
  index,
  count,
  active,
  hasDivider,
  onPress,
}: Props) {
  const title = item.displayName ?? item.name
  const subtitle = item.description || item.address
  return (
    <ListItemButton
      {...controlRoles.suggestion({ isActive: active, position: index + 1, count })}
      id={getItemId(index)}
      title={title}
      subtitle={subtitle === title ? undefined : subtitle}
      accessibilityHint={st.screens.search.suggestionRange({
        start: `${index + 1}`,
        end: `${count}`,
      })}
      leftSlot={<LocationListItemIcon item={item} />}
      onPress={() => onPress(item)}
      listItemStyle={active && styles.besideBar}
      buttonStyle={[styles.row, active && styles.active, hasDivider && styles.divided]}
    />
  )
})

const styles = StyleSheet.create({
  row: { backgroundColor: ThemeColors.backgroundSecondary },
  active: {
    borderLeftWidth: 4,
    borderLeftColor: ThemeColors.interactivePrimary,
    backgroundColor: ThemeColors.backgroundPrimary,
  },
  /** The bar takes no room from the row. */
  besideBar: { marginLeft: -4 },
  divided: { borderBottomWidth: 1, borderBottomColor: ThemeColors.borderPrimary },
})
