import { useEffect, useRef } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'

import { controlRoles } from '@/design-system/accessibility/controlRoles'
import { SvgIcon } from '@/design-system/icons/SvgIcon'
import { SvgIconWrapper } from '@/design-system/icons/SvgIconWrapper'
import { ScrollingPage } from '@/design-system/layout/Page'

import { LocationListItem } from './LocationListItem'
import { isFixedEntry } from './LocationListItemIcon'
import { SuggestionType, type LocationSuggestion } from '../rules/LocationSuggestion'

type Props = {
  /** What the places are for. */
  label: string
  items: readonly LocationSuggestion[]
  /** The row that the arrow keys have come to; -1 for none. */
  activeIndex: number
  /** The list starts from its top again when this changes. */
  scrollResetKey: string
  onItemPress: (item: LocationSuggestion) => void
  onEndReached: () => void
}

export const locationListId = 'location-list'

export function LocationList({
  label,
  items,
  activeIndex,
  scrollResetKey,
  onItemPress,
  onEndReached,
}: Props) {
  const list = useRef<FlatList<LocationSuggestion>>(null)
  useEffect(() => list.current?.scrollToOffset({ offset: 0 }), [scrollResetKey])
  useEffect(() => {
    if (activeIndex < 0) return
    list.current?.scrollToIndex({ index: activeIndex, viewPosition: 0.5, animated: false })
  }, [activeIndex])

  const dividedIndex = items.findIndex((item) => !isFixedEntry(item)) - 1
  return (
    <View {...controlRoles.suggestionList({ id: locationListId, label })} style={styles.list}>
      <FlatList
        ref={list}
        data={items}
        extraData={activeIndex}
        keyExtractor={({ key }, index) => `${key}-${index}`}
        renderItem={({ item, index }) => (
          <LocationListItem
            item={item}
            index={index}
            count={items.length}
            active={index === activeIndex}
            hasDivider={index === dividedIndex}
            onPress={onItemPress}
          />
        )}
        onEndReached={onEndReached}
        onEndReachedThreshold={0.6}
        // Rows far below have no place yet; the next key press brings them nearer.
        onScrollToIndexFailed={() => undefined}
        ListFooterComponent={
          items.some(({ type }) => type === SuggestionType.PlacesPrediction) ? (
            <SvgIconWrapper
              icon={SvgIcon.GoogleLabel}
              widthFixed={144}
              heightFixed={18}
              style={styles.attribution}
            />
          ) : null
        }
        keyboardShouldPersistTaps="handled"
        renderScrollComponent={(props) => <ScrollingPage {...props} />}
        contentContainerStyle={styles.content}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingTop: 0 },
  attribution: { alignSelf: 'center', marginVertical: 16 },
})
