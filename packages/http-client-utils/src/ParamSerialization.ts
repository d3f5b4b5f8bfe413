export const ParamSerialization = {
  /** Names each value of a record as a query does, one level deep: {a: 1} gives {"prefix[a]": 1}. */
  deepenObject(object: Record<string, unknown>, prefix: string): Record<string, unknown> {
    return Object.fromEntries(
      Object.entries(object).map(([key, value]) => [`${prefix}[${key}]`, value]),
    )
  },
}
