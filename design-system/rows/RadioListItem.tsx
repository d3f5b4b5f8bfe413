import { StyleSheet, View } from 'react-native'

import { ListItemButton, type ListItemButtonProps } from './ListItemButton'
import { ThemeColors } from '../theme/ThemeColors'

export type RadioListItemProps = Omit<ListItemButtonProps, 'rightSlot'> & {
  isSelected: boolean
  value?: string
}

/** One choice of several; put the rows into a group with the role "radiogroup". */
export const RadioListItem = ({ isSelected, value, ...rest }: RadioListItemProps) => (
  <ListItemButton
    {...rest}
    accessibilityRole="radio"
    aria-checked={isSelected}
    accessibilityValue={{ text: value }}
    rightSlot={<RadioCircle isSelected={isSelected} />}
  />
)

const RadioCircle = ({ isSelected }: { isSelected: boolean }) => (
  <View aria-hidden pointerEvents="none" style={[styles.circle, isSelected && styles.selected]} />
)

const styles = StyleSheet.create({
  circle: {
    width: 24,
    height: 24,
    borderWidth: 2,
    borderColor: ThemeColors.contentPrimary,
    borderRadius: 100,
  },
  /** Leaves a dot in the middle. */
  selected: { borderWidth: 7, borderColor: ThemeColors.interactivePrimary },
})
