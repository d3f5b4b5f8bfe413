/*
 * Draws a settings row from left to right: an optional icon or image, the title with an optional
 * picture before it and a subtitle below, then an arrow. `loading` disables the row, but the
 * spinner also needs `selected`, so a list can block several rows and show progress in just one.
 * `iconComponent` wins when an `image` is given as well.
 */
import { Image, StyleSheet, View } from 'react-native'

import type { SettingsListItemData } from './settingsListItemData'
import { SettingsRow, type SettingsRowProps } from './SettingsRow'
import { Images } from '../images/Images'
import { Spinner } from '../states/Spinner'
import { Text } from '../text/Text'
import { ThemeColors } from '../theme/ThemeColors'

/**
 * Picked from the list's data type, so that `SettingsList_DEPRECATED` can spread an item straight
 * into the row.
 */
export type SettingsListItemProps = SettingsRowProps &
  Pick<
    SettingsListItemData,
    'subTitle' | 'image' | 'imageStyle' | 'iconComponent' | 'titleImage' | 'titleColor'
  > & {
    /** The list is at work: no row takes a press. */
    loading?: boolean
    /** It was this row that set it to work. */
    selected?: boolean
  }

/** Leads to another screen. */
export const SettingsListItem = ({
  title,
  subTitle,
  image,
  imageStyle,
  iconComponent,
  titleImage,
  titleColor,
  loading = false,
  selected = false,
  ...row
}: SettingsListItemProps) => (
  <SettingsRow {...row} isDisabled={loading} style={styles.cell}>
    {(iconComponent || image) && (
      <View style={styles.left}>
        {iconComponent ?? (
          <Image source={image} resizeMode="contain" style={[styles.image, imageStyle]} />
        )}
      </View>
    )}
    <View style={styles.middle}>
      {titleImage && <Image source={titleImage} resizeMode="contain" style={styles.titleImage} />}
      <View style={styles.texts}>
        <Text s18 mh16 style={titleColor ? { color: titleColor } : undefined}>
          {title}
        </Text>
        {subTitle ? (
          <Text s14 mh16 color="contentSecondary">
            {subTitle}
          </Text>
        ) : null}
      </View>
    </View>
    <View style={styles.right}>
      {loading && selected && <Spinner />}
      <Image source={Images.rightArrow} resizeMode="contain" style={styles.arrow} />
    </View>
  </SettingsRow>
)

/**
 * `middle` takes the width that the sides leave, and `texts` may shrink, so a long title wraps
 * instead of pushing the arrow out. The arrow takes 16 + 8 + 16 = 40 of the width.
 */
const styles = StyleSheet.create({
  cell: { justifyContent: 'space-between', paddingVertical: 12 },
  left: { justifyContent: 'center', marginLeft: 16 },
  image: { width: 17, height: 17 },
  middle: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  titleImage: { width: 15, height: 15, marginRight: 16 },
  texts: { flexShrink: 1 },
  right: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
  arrow: { width: 8, height: 13, margin: 16, tintColor: ThemeColors.contentPrimary },
})
