import { useCallback, useState } from 'react'
import { useController } from 'react-hook-form'

import { FieldInput, type FieldInputProps } from './FieldInput'
import { hasInput } from './FormFieldDefinition'
import { toName } from './formNames'
import { TextInputShimmer } from './TextInputShimmer'
import type { FormControl } from './useForm'

export type CustomFieldProps = Omit<
  FieldInputProps,
  'value' | 'onChange' | 'onUploadStart' | 'error' | 'required'
> & {
  /** The name of the value in the form. */
  fieldKey: string
  control: FormControl
  /** Marks the field; the form's rules decide what it must hold. */
  isRequired: boolean
}

/** One value of a form, with the input that fits its type. */
export function CustomField({ fieldKey, control, isRequired, ...rest }: CustomFieldProps) {
  const { field, fieldState, formState } = useController({
    name: toName(fieldKey),
    control: control.library,
  })
  const { onChange } = field
  const change = useCallback(
    // The form library replaces undefined by the default value, so an emptied field holds null.
    (value: unknown) => onChange(value ?? null),
    [onChange],
  )
  // Inputs read their text only once, so a reset makes new ones. What it leaves to the rider stays as it is.
  const { resetCount } = control
  const [input, setInput] = useState({ key: resetCount, resetCount })
  if (input.resetCount !== resetCount) {
    setInput({ key: fieldState.isDirty ? input.key : resetCount, resetCount })
  }
  if (!hasInput(rest)) return null
  if (formState.isLoading) return <TextInputShimmer />
  return (
    <FieldInput
      {...rest}
      key={input.key}
      required={isRequired}
      error={fieldState.error?.message}
      value={field.value ?? undefined}
      onChange={change}
      onUploadStart={control.noteUpload}
    />
  )
}
