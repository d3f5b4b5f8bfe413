import { StyleSheet } from 'react-native'

import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Logger } from '@/app-core/logging/Logger'
import { GlyphIconWrapper, type GlyphIcon } from '@/design-system/icons/GlyphIconWrapper'
import { ListItemButton } from '@/design-system/rows/ListItemButton'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

/** An entry that leads on: to another screen, a page or out of the app. */
export type SettingsEntry = {
  id: string
  title: string
  icon?: GlyphIcon
  onPress: () => void | Promise<void>
}

type Props = { item: SettingsEntry; isFirst: boolean; isLast: boolean }

/** A row of a section, whose rows form one card. */
export const SettingsItem = ({ item, isFirst, isLast }: Props) => (
  <ListItemButton
    id={item.id}
    title={item.title}
    leftSlot={item.icon && <GlyphIconWrapper icon={item.icon} size={20} />}
    rightSlot={
      <GlyphIconWrapper icon="chevron-right" size={16} color={ThemeColors.contentSecondary} />
    }
    onPress={() => void follow(item)}
    buttonStyle={[isFirst && styles.first, isLast && styles.last]}
  />
)

async function follow({ id, onPress }: SettingsEntry) {
  try {
    await onPress()
  } catch (error) {
    Logger.error('Failed to follow an entry of the account', { error, extra: { id } })
    ErrorHelper.displayErrorAlert(error)
  }
}

const styles = StyleSheet.create({
  first: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  last: { borderBottomLeftRadius: 12, borderBottomRightRadius: 12 },
})
