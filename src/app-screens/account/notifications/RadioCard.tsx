import { StyleSheet, View } from 'react-native'

import { RadioListItem } from '@/design-system/rows/RadioListItem'

type Props<Value extends string> = {
  label: string
  choices: readonly Value[]
  selected: string | null | undefined
  getTitle: (choice: Value) => string
  onSelect: (choice: Value) => void
}

/** Choices of which one holds, as rows of one card. */
export const RadioCard = <Value extends string>({
  label,
  choices,
  selected,
  getTitle,
  onSelect,
}: Props<Value>) => (
  <View role="radiogroup" aria-label={label} style={styles.card}>
    {choices.map((choice) => (
      <RadioListItem
        key={choice}
        title={getTitle(choice)}
        isSelected={choice === selected}
        onPress={() => onSelect(choice)}
      />
    ))}
  </View>
)

const styles = StyleSheet.create({ card: { borderRadius: 12, overflow: 'hidden' } })
