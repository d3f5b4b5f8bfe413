type UnknownRecord = Readonly<Record<string, unknown>>

const REQUIRED_FIELDS = ['country', 'province', 'address1', 'zip']

export function isRecord(value: unknown): value is UnknownRecord {
  return typeof value === 'object' && value !== null && !Array.isArray(value)
}

/** An address comes bare, or as the `address` of a record that may hold its location too. */
export const AddressValidator = {
  extractAddress(value: unknown): UnknownRecord | undefined {
    if (!isRecord(value)) return undefined
    const { address } = value
    return typeof address === 'object' && address !== null ? (address as UnknownRecord) : value
  },

  /** Enough to find the place. */
  hasMinimumRequiredFields(value: unknown): boolean {
    const address = AddressValidator.extractAddress(value)
    return (
      address !== undefined &&
      REQUIRED_FIELDS.every((name) => AddressValidator.isNonEmptyString(address[name]))
    )
  },

  isNonEmptyString: (value: unknown): value is string =>
    typeof value === 'string' && value.trim() !== '',
}

export function isAddressObject(value: unknown): boolean {
  const address = AddressValidator.extractAddress(value)
  return address !== undefined && 'country' in address
}
