import { routeTo } from '@/app-core/routing/navigation'

import { AddressModalCallbackRegistry, type AddressValue } from './AddressModalCallbackRegistry'
import { asField } from '../fields/asField'
import type { FieldProps } from '../fields/FieldWrapper'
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

const ButtonField = asField(InputButton)

/** Shows a postal address, and opens the screen that edits it, which also says what is wrong with it. */
export function AddressField({ value, onChange, error, ...rest }: AddressFieldProps) {
  const address = complete(value)
  const open = () => {
    const callbackId = AddressModalCallbackRegistry.register({
      value: address,
      label: rest.label,
      error,
      onChange: (edited) => onChange?.(edited),
    })
    routeTo('AddressModal', { params: { callbackId } })
  }
  return <ButtonField {...rest} value={address.address1} onPress={open} />
}
