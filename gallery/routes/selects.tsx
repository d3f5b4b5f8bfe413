/*
 * Shows select fields for one choice and for several, and a bottom sheet with free content. Each
 * working select sits in an Owner that keeps the choice and passes it back as the value. The sheet
 * is driven by a ref instead of by state: one button presents it, and another inside it closes it.
 */
import { useRef } from 'react'
import { StyleSheet } from 'react-native'

import { Button } from '@/design-system/buttons/Button'
import { SelectField } from '@/design-system/selects/SelectField'
import { BottomSheetModal } from '@/design-system/sheets/BottomSheetModal'
import type { SheetHandle } from '@/design-system/sheets/sheetModal.types'
import { Text } from '@/design-system/text/Text'
import { SheetScrollView } from '@/device/bottom-sheet'

import { GalleryPage } from '../parts/GalleryPage'
import { Owner } from '../parts/Owner'
import { fields, Section } from '../parts/Section'

/**
 * The description is optional, and 'month' goes without one to show the shorter option. The
 * disabled select refers to an option by its value, so 'month' there must match the entry here.
 */
const passes = [
  { value: 'day', label: 'Day pass', description: 'Until 3 in the morning' },
  { value: 'week', label: 'Week pass', description: 'Seven days from the first ride' },
  { value: 'month', label: 'Month pass' },
]
/**
 * The value is the label in lower case: 'Walker' gives 'walker', and 'Door-to-door help' gives
 * 'door-to-door help'. The multiple select starts with ['walker'], which has to match this form to
 * appear chosen.
 */
const needs = ['Wheelchair', 'Walker', 'Service animal', 'Door-to-door help'].map((label) => ({
  value: label.toLowerCase(),
  label,
}))

/**
 * The type arguments on Owner are needed because a start of undefined says nothing about later
 * values. The single select keeps one string or undefined, the multiple one an array of strings or
 * undefined.
 */
export default function Selects() {
  // Null until the sheet has mounted, so each call goes through "?." and does nothing before then.
  const sheet = useRef<SheetHandle>(null)
  return (
    <GalleryPage title="Selects and sheets">
      <Section title="Selects" style={fields}>
        <Owner<string | undefined> start={undefined}>
          {(pass, setPass) => (
            <SelectField
              label="Pass"
              icon="ticket"
              placeholder="Choose a pass"
              required
              options={passes}
              value={pass}
              onChange={setPass}
            />
          )}
        </Owner>
        <Owner<string[] | undefined> start={['walker']}>
          {(chosen, setChosen) => (
            <SelectField
              label="What do you need?"
              hint="The driver will know"
              isMultiSelect
              options={needs}
              value={chosen}
              onChange={setChosen}
            />
          )}
        </Owner>
        <SelectField label="Zone" options={passes} error="Please choose a zone" />
        <SelectField label="Set by your agency" options={passes} value="month" isDisabled />
      </Section>
      <Section title="A sheet with content of its own">
        <Button text="Open" variant="secondary" onPress={() => sheet.current?.present()} />
        <BottomSheetModal
          ref={sheet}
          label="Activate this ticket?"
          snapPoints={['30%', '80%']}
          onDismiss={() => sheet.current?.close()}
        >
          <SheetScrollView>
            <Text p16>
              It is valid for two hours from now. Pull the sheet up to see more of it.
            </Text>
            <Button text="Activate" onPress={() => sheet.current?.close()} style={styles.button} />
          </SheetScrollView>
        </BottomSheetModal>
      </Section>
    </GalleryPage>
  )
}

const styles = StyleSheet.create({ button: { margin: 16 } })
