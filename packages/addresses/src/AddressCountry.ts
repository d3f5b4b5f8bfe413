/** How one country writes its addresses, in the words of the requested locale. */
export type AddressCountry = {
  name: string
  code: string
  continent: string
  phoneNumberPrefix: number
  autocompletionField: string
  provinceKey: string
  labels: {
    address1: string
    address2: string
    city: string
    company: string
    country: string
    firstName: string
    lastName: string
    phone: string
    postalCode: string
    zone: string
  }
  /** Templates: lines are separated by "_", and each field stands in braces. */
  formatting: { edit: string; show: string }
  /** Provinces or states. */
  zones: { name: string; code: string }[]
}
