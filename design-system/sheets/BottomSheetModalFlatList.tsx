import { StyleSheet, View, type FlatListProps, type Role } from 'react-native'

import { SheetFlatList, SheetFooter } from '@/device/bottom-sheet'
import { st } from '@/locales'

import { BottomSheetModal, type BottomSheetModalProps } from './BottomSheetModal'
import { Button } from '../buttons/Button'
import { TapGroup } from '../pressables/TapGroup'

export type BottomSheetModalFlatListProps<Item> = Omit<BottomSheetModalProps, 'children'> &
  Pick<FlatListProps<Item>, 'renderItem' | 'keyExtractor'> & {
    options: readonly Item[]
    /** Applies the choice; closing the sheet is up to the owner too. */
    onConfirm: () => void
    /** Until then a screen reader doesn't see the dismiss control, so that it starts on the options. */
    hasFirstItemBeenFocused?: boolean
    flatListAccessibilityRole?: Role
  }

/** A sheet with options and a button that confirms them. */
export function BottomSheetModalFlatList<Item>({
  options,
  renderItem,
  keyExtractor,
  onConfirm,
  hasFirstItemBeenFocused = false,
  flatListAccessibilityRole = 'radiogroup',
  ...sheet
}: BottomSheetModalFlatListProps<Item>) {
  return (
    <BottomSheetModal
      dismissImportantForAccessibility={hasFirstItemBeenFocused ? 'yes' : 'no'}
      {...sheet}
    >
      <View style={styles.column}>
        <TapGroup>
          <SheetFlatList
            role={flatListAccessibilityRole}
            aria-label={sheet.label}
            data={options}
            keyExtractor={keyExtractor}
            renderItem={renderItem}
            contentContainerStyle={styles.options}
          />
        </TapGroup>
        <SheetFooter style={styles.foot}>
          <Button text={st.common.buttonConfirm()} onPress={onConfirm} />
        </SheetFooter>
      </View>
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: 8 },
  options: { paddingHorizontal: 16, paddingBottom: 0 },
  foot: { marginTop: 'auto', paddingHorizontal: 16 },
})
