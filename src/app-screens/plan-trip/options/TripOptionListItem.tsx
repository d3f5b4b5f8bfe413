import { StyleSheet, View } from 'react-native'

import { TouchableListItemWrapper } from '@/design-system/rows/TouchableListItemWrapper'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { TripOption } from '../option-card/TripOption'
import type { TripOptionRecord } from '../rules/TripOptionRecord'

type Props = {
  option: TripOptionRecord
  isSelected: boolean
  /** Told with the time. */
  day?: string
  isDisabled?: boolean
  onSelect: (option: TripOptionRecord) => void
}

/** One of the options, of which the rider takes one. */
export const TripOptionListItem = ({
  option,
  isSelected,
  day,
  isDisabled = false,
  onSelect,
}: Props) => (
  <TouchableListItemWrapper
    accessibilityRole="radio"
    aria-checked={isSelected}
    isDisabled={isDisabled}
    onPress={() => onSelect(option)}
    style={[styles.row, isSelected && styles.selected]}
  >
    {isSelected && <View aria-hidden style={styles.bar} />}
    <TripOption
      option={day ? { ...option, pickupText: `${day} ${option.pickupText}` } : option}
      isDisabled={isDisabled}
    />
  </TouchableListItemWrapper>
)

const styles = StyleSheet.create({
  row: { padding: 16, borderBottomWidth: 1, borderBottomColor: ThemeColors.borderPrimary },
  selected: { backgroundColor: ThemeColors.backgroundSecondary },
  bar: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    width: 4,
    backgroundColor: ThemeColors.interactivePrimary,
  },
})
