import { routeTo } from '@/app-core/routing/navigation'

import { AddressModalCallbackRegistry, type AddressValue } from './AddressModalCallbackRegistry'
import { FieldWrapper, type FieldProps } from '../fields/FieldWrapper'
import { addressParts } from '../forms/AddressInputRequiredFields'
import { InputButton, type InputButtonProps } from '../inputs/InputButton'

export type AddressFieldProps = FieldProps<Omit<InputButtonProps, 'value' | 'onPress'>> & {
  value?: Partial<AddressValue> | null
  onChange?: (value: AddressValue) => void
}

/** An address without gaps, of the country that most riders live in. */
function complete(value: Partial<AddressValue> | null | undefined): AddressValue {
  const parts = addressParts.map((part) => [
    part,
    value?.[part] || (part === 'country' ? 'US' : ''),
  ])
  return { version: 1, ...value, ...Object.fromEntries(parts) }
}

/** Shows a postal address, and opens the screen that edits it. */
export function AddressField({
  value,
  onChange,
  error,
  hideLabel,
  hideHint,
  shouldAnnounceError,
  ...inputProps
}: AddressFieldProps) {
  const address = complete(value)
  const open = () => {
    const callbackId = AddressModalCallbackRegistry.register({
      value: address,
      label: inputProps.label,
      error,
      onChange: (edited) => onChange?.(edited),
    })
    routeTo('AddressModal', { params: { callbackId } })
  }
  return (
    <FieldWrapper
      Input={InputButton}
      inputProps={{
        ...inputProps,
        isDisabled: inputProps.disabled,
        value: address.address1,
        onPress: open,
      }}
      hideLabel={hideLabel}
      hideHint={hideHint}
      shouldAnnounceError={shouldAnnounceError}
    />
  )
}
