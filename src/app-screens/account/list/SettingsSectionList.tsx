import { StyleSheet, View } from 'react-native'

import {
  LargeTitleScrollSectionList,
  type LargeTitleScrollSectionListProps,
} from '@/design-system/scroll-screens/LargeTitleScrollSectionList'
import { SectionHeading } from '@/design-system/text/SectionHeading'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { SettingsItem, type SettingsEntry } from './SettingsItem'

export type SettingsSection = { title?: string; data: SettingsEntry[] }

type Props = Omit<
  LargeTitleScrollSectionListProps<SettingsEntry, SettingsSection>,
  'renderItem' | 'renderSectionHeader' | 'renderSectionFooter' | 'keyExtractor'
>

/** A screen of entries that lead on, in sections. */
export function SettingsSectionList(props: Props) {
  return (
    <LargeTitleScrollSectionList
      isDismissible
      style={styles.screen}
      contentContainerStyle={styles.content}
      {...props}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index, section }) => (
        <SettingsItem
          item={item}
          isFirst={index === 0}
          isLast={index === section.data.length - 1}
        />
      )}
      renderSectionHeader={({ section: { title } }) =>
        title ? <SectionHeading style={styles.title}>{title}</SectionHeading> : null
      }
      renderSectionFooter={() => <View style={styles.gap} />}
    />
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: ThemeColors.backgroundSecondary },
  content: { paddingHorizontal: 16 },
  title: { marginTop: 16, marginBottom: 8 },
  gap: { height: 8 },
})
