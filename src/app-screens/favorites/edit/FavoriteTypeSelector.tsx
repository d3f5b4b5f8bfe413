import { useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'

import { FavoriteLocationType } from '@quillon/api-client/vocabulary/favoriteLocation'

import { IconCircle } from '@/design-system/icons/IconCircle'
import { FocusPreservedHapticPressable } from '@/design-system/pressables/FocusPreservedHapticPressable'
import { TapGroup } from '@/design-system/pressables/TapGroup'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { getColumnGap } from './getColumnGap'
import { FavoritesHelper } from '../rules/FavoritesHelper'

type Props = {
  selected: FavoriteLocationType
  onPress: (type: FavoriteLocationType) => void
}

const texts = st.screens.favorites
const labels: Record<FavoriteLocationType, () => string> = {
  home: texts.homeIconLabel,
  work: texts.workIconLabel,
  community: texts.communityIconLabel,
  subway: texts.subwayIconLabel,
  heart: texts.heartIconLabel,
  gym: texts.gymIconLabel,
  restaurant: texts.restaurantIconLabel,
  child: texts.childIconLabel,
  school: texts.schoolIconLabel,
  other: texts.otherIconLabel,
}

const padding = 16
const iconSize = 48

/** The kind of a favourite, by which its icon is known on the map and in lists. */
export function FavoriteTypeSelector({ selected, onPress }: Props) {
  const [width, setWidth] = useState(useWindowDimensions().width - 2 * padding)
  return (
    <View>
      <Text variant="bodyMedium" style={styles.title}>
        {texts.iconSelectionLabel()}
      </Text>
      <TapGroup>
        <View
          id="favoriteIcons"
          role="radiogroup"
          aria-label={texts.iconSelectionLabel()}
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          style={[styles.box, { columnGap: getColumnGap(width - 2 * padding, iconSize) }]}
        >
          {Object.values(FavoriteLocationType).map((type) => (
            <FavoriteTypeIconButton
              key={type}
              type={type}
              isActive={type === selected}
              onPress={onPress}
            />
          ))}
        </View>
      </TapGroup>
    </View>
  )
}

type ButtonProps = Pick<Props, 'onPress'> & { type: FavoriteLocationType; isActive: boolean }

const FavoriteTypeIconButton = ({ type, isActive, onPress }: ButtonProps) => (
  <FocusPreservedHapticPressable
    id={type}
    accessibilityRole="radio"
    aria-checked={isActive}
    aria-label={labels[type]()}
    onPress={() => onPress(type)}
    style={styles.button}
  >
    <IconCircle
      icon={FavoritesHelper.mapFavoriteTypeToIcon(type)}
      size={iconSize}
      color={isActive ? ThemeColors.contentInvertedPrimary : ThemeColors.contentPrimary}
      backgroundColor={isActive ? ThemeColors.interactivePrimary : ThemeColors.backgroundPrimary}
      style={styles.icon}
    />
  </FocusPreservedHapticPressable>
)

const styles = StyleSheet.create({
  title: { marginBottom: 16, fontFamily: 'Inter-400' },
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 16,
    padding,
    borderRadius: 16,
    backgroundColor: ThemeColors.backgroundPrimary,
  },
  button: { borderRadius: iconSize / 2 },
  icon: { borderWidth: 1, borderColor: ThemeColors.borderPrimary },
})
