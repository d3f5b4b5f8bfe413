/*
 * Draws a settings row with the title, an optional pill and a subtitle on the left, and a round
 * logo on the right. While `loading`, the row is disabled and the spinner takes the logo's place
 * inside the same circle, so the texts don't move. What it doesn't draw itself goes on to
 * `SettingsRow`, which handles the press.
 */
import { Image, StyleSheet, View } from 'react-native'

import { st } from '@/locales'

import type { SettingsListItemData } from './settingsListItemData'
import { SettingsRow, type SettingsRowProps } from './SettingsRow'
import { Spinner } from '../states/Spinner'
import { Text } from '../text/Text'
import { ThemeColors } from '../theme/ThemeColors'

/**
 * A minimum, not a fixed height: a logo with its margins already takes 12 + 56 + 12 = 80.
 */
export const LOGO_ITEM_HEIGHT = 70

/**
 * `loading` is no part of the item's data; the list works it out from the last press.
 */
export type OrganizationItemProps = SettingsRowProps &
  Pick<SettingsListItemData, 'subTitle' | 'logo' | 'isTestOnly'> & { loading?: boolean }

/** An organisation with its logo, where a spinner turns once it was pressed. */
export const OrganizationItem = ({
  title,
  subTitle,
  logo,
  isTestOnly = false,
  loading = false,
  testID = title,
  ...row
}: OrganizationItemProps) => (
  <SettingsRow {...row} isDisabled={loading} testID={testID} style={styles.cell}>
    <View style={[styles.texts, isTestOnly && styles.besidePill]}>
      <View style={styles.firstLine}>
        <Text variant="title" numberOfLines={2} flexShrink1>
          {title}
        </Text>
        {isTestOnly && (
          <View style={styles.pill}>
            <Text s14 fontBold textCenter marginYAuto>
              {st.components.organizationItem.testLabel()}
            </Text>
          </View>
        )}
      </View>
      {subTitle ? <Text variant="smSecondary">{subTitle}</Text> : null}
    </View>
    <View style={styles.logo}>
      {loading ? <Spinner /> : <Image source={logo} resizeMode="cover" style={styles.picture} />}
    </View>
  </SettingsRow>
)

/**
 * `besidePill` replaces the right padding of 12 with 56. The logo's radius of 28 is half of its
 * 56, and `overflow` clips the square picture to that circle.
 */
const styles = StyleSheet.create({
  cell: { minHeight: LOGO_ITEM_HEIGHT, justifyContent: 'space-between' },
  texts: { flexShrink: 1, marginHorizontal: 16, paddingVertical: 12, paddingRight: 12 },
  besidePill: { paddingRight: 56 },
  firstLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  pill: {
    minWidth: 52,
    minHeight: 28,
    paddingHorizontal: 4,
    marginLeft: 8,
    borderRadius: 8,
    backgroundColor: ThemeColors.borderPrimary,
  },
  logo: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    margin: 12,
    marginLeft: 'auto',
    borderRadius: 28,
    overflow: 'hidden',
  },
  picture: { width: 56, height: 56 },
})
