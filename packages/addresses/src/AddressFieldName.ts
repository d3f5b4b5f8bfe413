import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** The fields of a postal address, as they are named in address records and templates. */
export const AddressFieldName = defineEnum(
  [
    'firstName',
    'lastName',
    'country',
    'city',
    'zip',
    'province',
    'address1',
    'address2',
    'phone',
    'company',
  ],
  { PostalCode: 'zip', Zone: 'province' },
)
export type AddressFieldName = EnumValue<typeof AddressFieldName>

export type AddressFields = { readonly [Name in AddressFieldName]?: string }
