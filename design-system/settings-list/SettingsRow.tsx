/*
 * Gives settings rows their shared layout and turns a press into `onPressItem` with the row's
 * `id`.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import {
  TouchableListItemWrapper,
  type TouchableListItemWrapperProps,
} from '../rows/TouchableListItemWrapper'

export type SettingsRowProps = {
  id: string
  title: string
  withHeader?: boolean
  onPressItem: (id: string) => void
  testID?: string
}

/**
 * `title` is not picked, as each kind of row draws it among its children.
 */
type Props = Pick<SettingsRowProps, 'id' | 'withHeader' | 'onPressItem'> &
  Omit<TouchableListItemWrapperProps, 'onPress' | 'style'> & { style?: StyleProp<ViewStyle> }

/** What all kinds of rows have in common. */
export const SettingsRow = ({ id, withHeader, onPressItem, style, ...rest }: Props) => (
  <TouchableListItemWrapper
    {...rest}
    id={id}
    onPress={() => onPressItem(id)}
    style={[styles.row, withHeader && styles.firstOfGroup, style]}
  />
)

/**
 * The caller's style is applied last: the `minHeight` of 64 in `SelectItem` replaces the 70 here.
 */
const styles = StyleSheet.create({
  row: { minHeight: 70, flexDirection: 'row', alignItems: 'center' },
  firstOfGroup: { marginTop: 40 },
})
