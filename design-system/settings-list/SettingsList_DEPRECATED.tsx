/*
 * Renders settings from plain data, choosing a row component by each item's `type`. A press is
 * first remembered as `pressedId` and then passed to the owner, and the rows derive their busy
 * look from that id.
 */
import { observer } from 'mobx-react-lite'
import { useState, type ReactElement } from 'react'
import { FlatList, StyleSheet } from 'react-native'

import { OrganizationItem } from './OrganizationItem'
import { SelectItem } from './SelectItem'
import { SettingsActionItem } from './SettingsActionItem'
import { SettingsListItem } from './SettingsListItem'
import { SettingsListItemType, type SettingsListItemData } from './settingsListItemData'
import { ThemeColors } from '../theme/ThemeColors'

export type SettingsListProps = {
  data: readonly SettingsListItemData[]
  onPressItem: (id: string) => void
  loading?: boolean
  onRefresh?: () => void
  listHeaderComponent?: ReactElement
  listFooterComponent?: ReactElement
}

/** The older list of settings. New screens use the rows in `rows/`. */
export const SettingsList_DEPRECATED = observer(function SettingsList_DEPRECATED(
  props: SettingsListProps,
) {
  const { data, onPressItem, loading = false, onRefresh } = props
  const [pressedId, setPressedId] = useState<string>()
  // Remembers the row before telling the owner, so the list knows which one was pressed when
  // `loading` arrives.
  const press = (id: string) => {
    setPressedId(id)
    onPressItem(id)
  }

  // `type` is split off because it only selects the component; the remaining fields become the
  // row's props.
  const renderItem = ({ item: { type, ...item } }: { item: SettingsListItemData }) => {
    const isPressed = item.id === pressedId
    const common = { ...item, testID: item.title, onPressItem: press }
    switch (type) {
      case SettingsListItemType.Select:
        return <SelectItem {...common} loading={isPressed} />
      case SettingsListItemType.Organization:
        return <OrganizationItem {...common} loading={isPressed} />
      case SettingsListItemType.Action:
        return <SettingsActionItem {...common} />
      // Covers `list` rows. With `loading` set but nothing pressed yet, as in a first refresh,
      // they stay enabled; after a press, `loading` disables them all and the pressed one shows
      // the spinner.
      default:
        return (
          <SettingsListItem
            {...common}
            loading={loading && pressedId !== undefined}
            selected={isPressed}
          />
        )
    }
  }

  // `renderItem` is a new function after a press, so `FlatList` draws its rows again even though
  // `props` is unchanged.
  return (
    <FlatList
      data={data}
      extraData={props}
      keyExtractor={({ id }) => id}
      renderItem={renderItem}
      refreshing={loading}
      onRefresh={onRefresh}
      ListHeaderComponent={props.listHeaderComponent}
      ListFooterComponent={props.listFooterComponent}
      style={styles.list}
    />
  )
})

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: ThemeColors.backgroundSecondary },
})
