import { useRef, useState } from 'react'

import type { TicketRiderOption } from '@quillon/api-client/records/ticket'

import { controlRoles } from '@/design-system/accessibility/controlRoles'
import { Counter } from '@/design-system/counters/Counter'
import { asField } from '@/design-system/fields/asField'
import { InputButton } from '@/design-system/inputs/InputButton'
import { InputIcon } from '@/design-system/inputs/InputIcon'
import { ListItem } from '@/design-system/rows/ListItem'
import { BottomSheetModalFlatList } from '@/design-system/sheets/BottomSheetModalFlatList'
import type { SheetHandle } from '@/design-system/sheets/sheetModal.types'
import { st } from '@/locales'

const Field = asField(InputButton)

type Counts = ReadonlyMap<string, number>

type Props = {
  /** How many tickets of each option, by key. */
  value?: Counts
  options: readonly TicketRiderOption[]
  onChange: (value: Counts) => void
  isDisabled?: boolean
}

/** Shows for whom tickets are bought. Other counts are set in a sheet, and hold once they are confirmed there. */
export function TicketSelectRiderInput({
  value = new Map(),
  options,
  onChange,
  isDisabled,
}: Props) {
  const texts = st.screens.selectTickets
  const label = texts.riderOptionLabel()
  const sheet = useRef<SheetHandle>(null)
  const [staged, setStaged] = useState<Counts>(new Map())
  const close = () => sheet.current?.close()
  const lines = [...value].flatMap(([key, count]) => {
    const option = options.find((each) => each.key === key)
    return option && count > 0 ? `${count} x ${option.name}` : []
  })

  return (
    <>
      <Field
        {...controlRoles.selectButton({ label, hasError: false })}
        label={label}
        value={lines.join('\n')}
        placeholder={texts.riderOptionPlaceholder()}
        isDisabled={isDisabled}
        onPress={() => {
          setStaged(value)
          sheet.current?.present()
        }}
        rightSlot={<InputIcon icon="chevron-down" isInputInteractive={!isDisabled} />}
      />
      <BottomSheetModalFlatList
        ref={sheet}
        label={label}
        options={options}
        keyExtractor={({ key = '' }) => key}
        flatListAccessibilityRole="group"
        hasFirstItemBeenFocused
        onDismiss={close}
        onConfirm={() => {
          onChange(staged)
          close()
        }}
        renderItem={({ item: { key = '', name, description } }) => (
          <ListItem
            title={name}
            subtitle={description}
            rightSlot={
              <Counter
                value={staged.get(key) ?? 0}
                config={{ min: 0, max: Infinity }}
                itemLabel={name}
                onChange={(count) => setStaged((counts) => new Map(counts).set(key, count))}
              />
            }
          />
        )}
      />
    </>
  )
}
