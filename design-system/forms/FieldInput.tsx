import { CustomFieldTextType, CustomFieldType } from '@quillon/api-client/vocabulary/customField'
import type { FileResponse } from '@quillon/http-client-utils/files'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'

import { RiderFormFields, type FormFieldDefinition } from './FormFieldDefinition'
import { AddressField } from '../addresses/AddressField'
import type { AddressValue } from '../addresses/AddressModalCallbackRegistry'
import { DateTimeField, type DateTimeValue } from '../date-time/DateTimeField'
import { DateTimePickerMode } from '../date-time/dateTimeVocabulary'
import type { FieldTexts } from '../fields/FieldWrapper'
import { PasswordField } from '../fields/PasswordField'
import { TextField } from '../fields/TextField'
import { FileField } from '../files/FileField'
import type { Upload } from '../files/FileInput'
import { PhoneNumberField } from '../phone/PhoneNumberField'
import { SelectField } from '../selects/SelectField'
import { SwitchField } from '../toggles/SwitchField'

export type FieldInputProps = FieldTexts &
  Pick<FormFieldDefinition, 'type' | 'choices' | 'textType'> & {
    value: unknown
    onChange: (value: unknown) => void
    shouldAnnounceError?: boolean
    isWithinBottomSheet?: boolean
  }

const upload: Upload = (file) => ApiClientBuilder.build().upload.file(file)

/** The whole number that a text begins with; nothing for no text. */
const toNumber = (text: string) => (text.trim() ? parseInt(text, 10) : undefined)

const isShowable = (value: unknown) => typeof value === 'string' || Number.isFinite(value)

/** Draws the input for a type. What it is given as a value, its rule has let pass before. */
export function FieldInput({
  type,
  choices,
  textType,
  value,
  onChange,
  isWithinBottomSheet,
  ...rest
}: FieldInputProps) {
  const options = choices ?? []
  switch (type) {
    case CustomFieldType.Text:
      return (
        <TextField
          {...rest}
          value={value as string}
          onChange={onChange}
          multiline={textType === CustomFieldTextType.MultiLine}
          isWithinBottomSheet={isWithinBottomSheet}
        />
      )
    case CustomFieldType.Number:
      return (
        <TextField
          {...rest}
          value={isShowable(value) ? (value as number) : undefined}
          onChange={(text) => onChange(toNumber(text))}
          keyboardType="numeric"
          isWithinBottomSheet={isWithinBottomSheet}
        />
      )
    case RiderFormFields.Password:
      return (
        <PasswordField
          {...rest}
          value={value as string}
          onChange={onChange}
          isWithinBottomSheet={isWithinBottomSheet}
        />
      )
    case CustomFieldType.SingleChoice:
      return <SelectField {...rest} options={options} value={value as string} onChange={onChange} />
    case CustomFieldType.MultipleChoice:
      return (
        <SelectField
          {...rest}
          isMultiSelect
          options={options}
          value={value as string[]}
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
          value={value as DateTimeValue}
          onChange={onChange}
        />
      )
    case CustomFieldType.Toggle:
      return <SwitchField {...rest} value={value as boolean} onChange={onChange} />
    case CustomFieldType.Address:
      return <AddressField {...rest} value={value as AddressValue} onChange={onChange} />
    case CustomFieldType.PhoneNumber:
      return <PhoneNumberField {...rest} initialValue={value as string} onChange={onChange} />
    case CustomFieldType.File:
      return (
        <FileField {...rest} upload={upload} value={value as FileResponse} onChange={onChange} />
      )
    default:
      return null
  }
}
