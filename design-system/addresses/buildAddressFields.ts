import { AddressFieldName } from '@quillon/addresses/AddressFieldName'
import type { AddressFormatter } from '@quillon/addresses/AddressFormatter'
import { CustomFieldType } from '@quillon/api-client/vocabulary/customField'

import { AddressInputRequiredFields, type AddressPart } from '../forms/AddressInputRequiredFields'
import { CustomFieldHelper } from '../forms/CustomFieldHelper'
import type { FormFieldDefinition, FormFields } from '../forms/FormFieldDefinition'

const isPart = (name: string | undefined): name is AddressPart =>
  name !== undefined && Object.hasOwn(AddressInputRequiredFields, name)

/** The parts of an address as the country orders and calls them; none without a country. */
export async function buildAddressFields(
  formatter: AddressFormatter,
  countryCode: string | undefined,
): Promise<FormFields> {
  if (!countryCode) return []
  // First, as it brings the single country too.
  const countries = await formatter.getCountries()
  const country = await formatter.getCountry(countryCode)
  const lines = await formatter.getOrderedFields(countryCode)
  // An unknown country still lets the rider choose another one.
  const wording = country ?? countries[0]
  if (!wording) throw new Error('No country is known')
  const labels = formatter.createLabelTable(wording)

  const toChoices = (items: readonly { name: string; code: string }[] = []) =>
    items.map(({ name, code }) => ({ label: name, value: code }))
  const choices: Partial<Record<AddressPart, FormFieldDefinition['choices']>> = {
    [AddressFieldName.Country]: toChoices(countries),
    [AddressFieldName.Zone]: toChoices(country?.zones),
  }

  const define = (key: AddressPart): FormFieldDefinition => {
    const isRequired = AddressInputRequiredFields[key]
    const label = labels[key] ?? key
    const { Text, SingleChoice } = CustomFieldType
    return {
      key,
      label,
      isRequired,
      type: choices[key] ? SingleChoice : Text,
      choices: choices[key] ?? [],
      schema: CustomFieldHelper.buildSchemaForField(Text, null, isRequired, label)!,
    }
  }
  return lines.flat().filter(isPart).map(define)
}
