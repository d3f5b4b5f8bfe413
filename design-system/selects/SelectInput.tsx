/*
 * Shows the chosen labels in a button and lets the user change them in a sheet. Opening copies
 * `value` into a `StagedChoice`, presses on options change only that copy, and confirming reports
 * it through `onChange` and closes the sheet. The displayed text comes from the `value` prop, so
 * it changes only when the owner passes the reported value back. The sheet's position changes also
 * move the screen reader's focus: to the first option on opening, and back to the button on
 * closing.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState, type Ref } from 'react'
import { StyleSheet, type View } from 'react-native'

import { screenReader } from '@/device/screen-reader'

import {
  getSelectedOptionText,
  type SelectOptionItem,
  type SelectValue,
} from './getSelectedOptionText'
import { SelectOption } from './SelectOption'
import { StagedChoice } from './StagedChoice'
import { controlRoles } from '../accessibility/controlRoles'
import { useIsScreenReaderEnabled } from '../accessibility/ScreenReaderStateProvider'
import type { GlyphIcon } from '../icons/GlyphIconWrapper'
import { InputButton, type InputButtonProps } from '../inputs/InputButton'
import { InputIcon } from '../inputs/InputIcon'
import { BottomSheetModalFlatList } from '../sheets/BottomSheetModalFlatList'
import type { SheetHandle } from '../sheets/sheetModal.types'

/**
 * For so long a screen reader doesn't see the close button, so that it starts with the first
 * option.
 */
const readingTime = 2000

/**
 * `isMultiSelect` tells the two shapes apart, so a caller's `value` and `onChange` have to match
 * it.
 */
type OneOfMany = {
  isMultiSelect?: false
  value?: string | null
  onChange?: (value: string | undefined) => void
}
type SomeOfMany = {
  isMultiSelect: true
  value?: readonly string[] | null
  /** In the order in which they were picked; nothing rather than an empty list. */
  onChange?: (value: string[] | undefined) => void
}

/**
 * The omitted button props are the ones that the select fills in itself.
 */
export type SelectInputProps = (OneOfMany | SomeOfMany) &
  Omit<InputButtonProps, 'value' | 'onPress' | 'leftSlot' | 'rightSlot'> & {
    options: readonly SelectOptionItem[]
    icon?: GlyphIcon
    required?: boolean
  }

/**
 * Brings both shapes of value to one list: `'g'` becomes `['g']`, while null and undefined become
 * `[]`.
 */
const toList = (value: SelectValue) => (typeof value === 'string' ? [value] : [...(value ?? [])])

/** Shows what is chosen. Another choice is made in a sheet, and counts once it is confirmed there. */
export function SelectInput({
  options,
  icon,
  isMultiSelect = false,
  value,
  onChange,
  required,
  isDisabled = false,
  ...rest
}: SelectInputProps) {
  const sheet = useRef<SheetHandle>(null)
  const button = useRef<View>(null)
  const firstOption = useRef<View>(null)
  // The initializer runs once, so `open`, `confirm` and the options share one instance for as long
  // as the component is mounted.
  const [staged] = useState(() => new StagedChoice())

  const isReaderOn = useIsScreenReaderEnabled()
  const [hasFirstItemBeenFocused, setFirstItemFocused] = useState(false)
  const reading = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Stops a pending timer when the component goes away, so that it can't set state afterwards.
  useEffect(() => () => clearTimeout(reading.current), [])

  // Staging comes before presenting, so the sheet starts from the current value, and picks left
  // from an unconfirmed visit are gone.
  const open = () => {
    staged.start(toList(value))
    sheet.current?.present()
  }
  const close = () => {
    sheet.current?.forceClose()
    setFirstItemFocused(false)
  }
  // The cast is needed because `onChange` is a union of two function types. With several allowed,
  // `['g', 'b']` is reported as a list, while an empty list falls through to `picked[0]`, which is
  // undefined. With one allowed, its single value is reported.
  const confirm = () => {
    const report = onChange as ((value: string | string[] | undefined) => void) | undefined
    const picked = staged.values
    report?.(isMultiSelect && picked.length ? picked : picked[0])
    close()
  }
  // Position 0 is the sheet's first resting place and -1 is closed. The timer is cleared on each
  // change, so a sheet closed within the 2000 ms doesn't mark the first option as focused later
  // on.
  const follow = (position: number) => {
    clearTimeout(reading.current)
    if (position === 0 && firstOption.current) {
      screenReader.focus(firstOption.current)
      if (isReaderOn) reading.current = setTimeout(() => setFirstItemFocused(true), readingTime)
    }
    // A swipe gets here without passing through `close`, so the flag is reset here too; the next
    // opening then hides the dismiss control from the screen reader again.
    if (position === -1) {
      setFirstItemFocused(false)
      if (button.current) screenReader.focus(button.current)
    }
  }

  // Only for the icons; the button gets `isDisabled` directly and `readOnly` through `rest`.
  const isInteractive = !isDisabled && !rest.readOnly
  return (
    <>
      <InputButton
        {...controlRoles.selectButton({
          label: rest.label,
          required,
          hasError: Boolean(rest.error),
        })}
        {...rest}
        ref={button}
        value={getSelectedOptionText(value, options, isMultiSelect)}
        isDisabled={isDisabled}
        onPress={open}
        leftSlot={
          icon && (
            <InputIcon icon={icon} isInputInteractive={isInteractive} style={styles.leftIcon} />
          )
        }
        rightSlot={<InputIcon icon="chevron-down" isInputInteractive={isInteractive} />}
      />
      <BottomSheetModalFlatList
        ref={sheet}
        label={rest.label}
        options={options}
        // Whoever wrote the options may have written one twice.
        keyExtractor={(_option, index) => String(index)}
        hasFirstItemBeenFocused={hasFirstItemBeenFocused || !isReaderOn}
        onConfirm={confirm}
        onDismiss={close}
        onModalChange={follow}
        renderItem={({ item, index }) => (
          <StagedOption
            {...item}
            ref={index === 0 ? firstOption : undefined}
            staged={staged}
            isMultiSelect={isMultiSelect}
          />
        )}
      />
    </>
  )
}

type StagedOptionProps = SelectOptionItem & {
  ref?: Ref<View>
  staged: StagedChoice
  isMultiSelect: boolean
}

/** Follows the choice by itself: a press draws anew only the options that it changes. */
const StagedOption = observer(function StagedOption({
  staged,
  isMultiSelect,
  ...option
}: StagedOptionProps) {
  // `staged.has` must be read in this observer's render for MobX to redraw the option, as
  // `SelectInput` itself observes nothing. `toggle` and `choose` can be handed over bare because
  // `StagedChoice` binds its methods.
  return (
    <SelectOption
      {...option}
      importantForAccessibility="yes"
      accessible
      accessibilityRole={isMultiSelect ? 'checkbox' : 'radio'}
      checked={staged.has(option.value)}
      onSelectOption={isMultiSelect ? staged.toggle : staged.choose}
    />
  )
})

const styles = StyleSheet.create({ leftIcon: { paddingLeft: 8 } })
