import { useState, type Ref } from 'react'
import { StyleSheet, View } from 'react-native'

import { SheetFlatList } from '@/device/bottom-sheet'
import { st } from '@/locales'

import { CountryFlag } from './CountryFlag'
import { countriesByName } from './countryNames'
import { callingCodeOf, toInternational, type CountryCode } from './phoneNumbers'
import { InputIcon } from '../inputs/InputIcon'
import { TextInput } from '../inputs/TextInput'
import { HapticPressable } from '../pressables/HapticPressable'
import { BottomSheetModal } from '../sheets/BottomSheetModal'
import type { SheetHandle } from '../sheets/sheetModal.types'
import { Text } from '../text/Text'
import { insetFocusRing } from '../theme/fixedStyles'

const snapPoints = ['90%']

export type CountrySheetProps = {
  ref: Ref<SheetHandle>
  onPick: (country: CountryCode) => void
  onDismiss: () => void
  onModalChange: (position: number) => void
}

/** Without accents, which not every keyboard has: "turk" finds "Türkiye". */
const toPlain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()

/** Every country with its calling code, found by either. */
export const CountrySheet = ({ onPick, ...sheet }: CountrySheetProps) => (
  <BottomSheetModal
    {...sheet}
    label={st.form.fields.phone.country()}
    snapPoints={snapPoints}
    // By default the keyboard would lift the head under the phone's own bar.
    keyboardBehavior="extend"
  >
    <Countries onPick={onPick} />
  </BottomSheetModal>
)

/** Closing the sheet takes it away, and the search with it. */
function Countries({ onPick }: Pick<CountrySheetProps, 'onPick'>) {
  const [search, setSearch] = useState('')
  const wanted = toPlain(search)
  const found = countriesByName.filter(
    ({ code, name }) =>
      toPlain(name).includes(wanted) || callingCodeOf(code)?.startsWith(toInternational(wanted)),
  )

  return (
    <>
      <View style={styles.search}>
        <TextInput
          label={st.form.fields.phone.searchCountries()}
          inputMode="search"
          isWithinBottomSheet
          autoCorrect={false}
          leftSlot={
            <InputIcon icon="magnifying-glass" isInputInteractive style={styles.searchIcon} />
          }
          onChange={setSearch}
        />
      </View>
      <SheetFlatList
        data={found}
        keyExtractor={({ code }) => code}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item: { code, name } }) => (
          <HapticPressable onPress={() => onPick(code)} style={styles.row}>
            <CountryFlag country={code} />
            <Text variant="bodyMedium" style={styles.name}>
              {name}
            </Text>
            <Text variant="bodyMedium" color="contentSecondary">
              {callingCodeOf(code)}
            </Text>
          </HapticPressable>
        )}
      />
    </>
  )
}

const styles = StyleSheet.create({
  search: { padding: 16 },
  searchIcon: { paddingLeft: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 16,
    ...insetFocusRing,
  },
  name: { flex: 1 },
})
