/** The value, or an error that says what is missing. */
export function present<Value>(value: Value | null, message: string): Value {
  if (value === null) throw new Error(message)
  return value
}
