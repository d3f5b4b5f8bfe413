import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import { ListItem, type ListItemProps } from './ListItem'
import {
  FocusPreservedHapticPressable,
  type FocusPreservedHapticPressableProps,
} from '../pressables/FocusPreservedHapticPressable'
import { insetFocusRing } from '../theme/fixedStyles'
import { ThemeColors } from '../theme/ThemeColors'

type RowTexts = Pick<
  ListItemProps,
  | 'title'
  | 'subtitle'
  | 'leftSlot'
  | 'rightSlot'
  | 'titleStyle'
  | 'subtitleStyle'
  | 'titleMaxLines'
  | 'subtitleMaxLines'
>

export type ListItemButtonProps = RowTexts &
  Omit<FocusPreservedHapticPressableProps, 'children' | 'style'> & {
    buttonStyle?: StyleProp<ViewStyle>
    listItemStyle?: StyleProp<ViewStyle>
  }

/**
 * A row to press. `isDisabled` only makes it ignore presses: the caller sets how it looks and what a
 * screen reader says then.
 */
export const ListItemButton = ({
  title,
  subtitle,
  leftSlot,
  rightSlot,
  titleStyle,
  subtitleStyle,
  titleMaxLines,
  subtitleMaxLines,
  buttonStyle,
  listItemStyle,
  isDisabled,
  onPress,
  onLongPress,
  ...rest
}: ListItemButtonProps) => (
  <FocusPreservedHapticPressable
    {...rest}
    onPress={isDisabled ? undefined : onPress}
    onLongPress={isDisabled ? undefined : onLongPress}
    style={[styles.button, buttonStyle]}
  >
    <ListItem
      title={title}
      subtitle={subtitle}
      leftSlot={leftSlot}
      rightSlot={rightSlot}
      titleStyle={titleStyle}
      subtitleStyle={subtitleStyle}
      titleMaxLines={titleMaxLines}
      subtitleMaxLines={subtitleMaxLines}
      style={listItemStyle}
    />
  </FocusPreservedHapticPressable>
)

const styles = StyleSheet.create({
  button: { backgroundColor: ThemeColors.backgroundPrimary, ...insetFocusRing },
})
