/** Which parts of an address a rider has to fill. */
export const AddressInputRequiredFields = {
  firstName: true,
  lastName: true,
  country: false,
  city: false,
  zip: false,
  province: false,
  address1: true,
  address2: false,
} as const
export type AddressPart = keyof typeof AddressInputRequiredFields

export const addressParts = Object.keys(AddressInputRequiredFields) as AddressPart[]
