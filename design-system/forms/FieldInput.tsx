import { memo } from 'react'

import { CustomFieldTextType, CustomFieldType } from '@quillon/api-client/vocabulary/customField'
import type { FileResponse } from '@quillon/http-client-utils/files'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { uploadSeconds } from '@/app-core/clients/timeouts'

import { RiderFormFields, type FormFieldDefinition } from './FormFieldDefinition'
import { AddressField } from '../addresses/AddressField'
import { DateTimeField } from '../date-time/DateTimeField'
import { DateTimePickerMode } from '../date-time/dateTimeVocabulary'
import type { FieldTexts } from '../fields/FieldWrapper'
import { PasswordField } from '../fields/PasswordField'
import { TextField } from '../fields/TextField'
import { FileField } from '../files/FileField'
import type { FileInputProps, Upload } from '../files/FileInput'
import { PhoneNumberField } from '../phone/PhoneNumberField'
import { SelectField } from '../selects/SelectField'
import { SwitchField } from '../toggles/SwitchField'

export type FieldInputProps = FieldTexts &
  Pick<FormFieldDefinition, 'type' | 'choices' | 'textType' | 'keyboard'> &
  Pick<FileInputProps, 'onUploadStart'> & {
    value: unknown
    onChange: (value: unknown) => void
    shouldAnnounceError?: boolean
    isWithinBottomSheet?: boolean
  }

const upload: Upload = (file) =>
  ApiClientBuilder.build({ timeoutSeconds: uploadSeconds }).upload.file(file)

/** The whole number that a text begins with; nothing for no text. */
const toNumber = (text: string) => (text ? parseInt(text, 10) : undefined)

/** What is stored may be of another kind, such as from before the field changed its type. */
const asText = (value: unknown) =>
  typeof value === 'string' || (typeof value === 'number' && isFinite(value)) ? value : undefined
const asRecord = (value: unknown) => (value instanceof Object ? value : undefined)

const toOptions = (choices: FieldInputProps['choices']) =>
  (choices ?? []).map((choice) => ({ ...choice, label: choice.label || choice.value }))

/** These inputs keep the typed text themselves, and read the form's value only at the start. */
const typedTypes: readonly string[] = [
  CustomFieldType.Text,
  CustomFieldType.Number,
  CustomFieldType.PhoneNumber,
  RiderFormFields.Password,
]

/** Skips the render after each typed letter: the input shows it before the form passes it back. */
function looksAlike(before: FieldInputProps, after: FieldInputProps) {
  const names = Object.keys({ ...before, ...after }) as (keyof FieldInputProps)[]
  return names.every(
    (name) =>
      Object.is(before[name], after[name]) || (name === 'value' && typedTypes.includes(after.type)),
  )
}

/** Draws the input for a type. It stays empty for a value that it can't show. */
export const FieldInput = memo(function FieldInput({
  type,
  choices,
  textType,
  value,
  onChange,
  isWithinBottomSheet,
  keyboard,
  onUploadStart,
  ...rest
}: FieldInputProps) {
  const text = asText(value)
  switch (type) {
    case CustomFieldType.Text:
      return (
        <TextField
          {...rest}
          {...keyboard}
          value={text}
          onChange={onChange}
          multiline={textType === CustomFieldTextType.MultiLine}
          isWithinBottomSheet={isWithinBottomSheet}
        />
      )
    case CustomFieldType.Number:
      return (
        <TextField
          {...rest}
          value={text}
          onChange={(typed) => onChange(toNumber(typed))}
          keyboardType="numeric"
          isWithinBottomSheet={isWithinBottomSheet}
        />
      )
    case RiderFormFields.Password:
      return (
        <PasswordField
          {...rest}
          value={text}
          onChange={onChange}
          isWithinBottomSheet={isWithinBottomSheet}
        />
      )
    case CustomFieldType.SingleChoice:
      return (
        <SelectField
          {...rest}
          options={toOptions(choices)}
          value={text?.toString()}
          onChange={onChange}
        />
      )
    case CustomFieldType.MultipleChoice:
      return (
        <SelectField
          {...rest}
          isMultiSelect
          options={toOptions(choices)}
          value={Array.isArray(value) ? value : undefined}
          onChange={onChange}
        />
      )
    case CustomFieldType.Date:
    case CustomFieldType.Datetime:
      return (
        <DateTimeField
          {...rest}
          mode={
            type === CustomFieldType.Date ? DateTimePickerMode.Date : DateTimePickerMode.DateTime
          }
          value={text}
          onChange={onChange}
        />
      )
    case CustomFieldType.Toggle:
      return <SwitchField {...rest} value={value === true} onChange={onChange} />
    case CustomFieldType.Address:
      return <AddressField {...rest} value={asRecord(value)} onChange={onChange} />
    case CustomFieldType.PhoneNumber:
      return <PhoneNumberField {...rest} initialValue={text?.toString()} onChange={onChange} />
    case CustomFieldType.File:
      return (
        <FileField
          {...rest}
          upload={upload}
          onUploadStart={onUploadStart}
          value={asRecord(value) as FileResponse | undefined}
          onChange={onChange}
        />
      )
    default:
      return null
  }
}, looksAlike)
