import type { StyleProp, ViewStyle } from 'react-native'

import { ErrorableListItem, type ErrorableListItemProps } from './ErrorableListItem'
import { HapticPressable } from '../pressables/HapticPressable'
import { CheckMark } from '../selection/CheckMark'
import { insetFocusRing } from '../theme/fixedStyles'

export type ListItemCheckboxProps = Omit<ErrorableListItemProps, 'rightSlot' | 'style'> & {
  selected: boolean
  onChange?: (selected: boolean) => void
  isDisabled?: boolean
  style?: StyleProp<ViewStyle>
  listItemStyle?: StyleProp<ViewStyle>
}

/** A row that is ticked as a whole. */
export const ListItemCheckbox = ({
  selected,
  onChange,
  isDisabled = false,
  style,
  listItemStyle,
  ...rest
}: ListItemCheckboxProps) => (
  <HapticPressable
    accessibilityRole="checkbox"
    aria-checked={selected}
    isDisabled={isDisabled}
    onPress={() => onChange?.(!selected)}
    // The border of an error would cover the ring.
    style={[!rest.error?.trim() && insetFocusRing, style]}
  >
    <ErrorableListItem
      {...rest}
      style={listItemStyle}
      rightSlot={<CheckMark selected={selected} />}
    />
  </HapticPressable>
)
