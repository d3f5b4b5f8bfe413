/** Says whether a value read back from the device can still be used. */
export type SavedValueCheck<Value = unknown> = (saved: unknown) => saved is Value

export const isText = (saved: unknown): saved is string => typeof saved === 'string'

export const isFlag = (saved: unknown): saved is boolean => typeof saved === 'boolean'

export const isNumber = (saved: unknown): saved is number => Number.isFinite(saved)

export function isRecord<Value extends object>(saved: unknown): saved is Value {
  return typeof saved === 'object' && saved !== null && !Array.isArray(saved)
}

export const orNull =
  <Value>(check: SavedValueCheck<Value>): SavedValueCheck<Value | null> =>
  (saved): saved is Value | null =>
    saved === null || check(saved)

export const listOf =
  <Value>(check: SavedValueCheck<Value>): SavedValueCheck<Value[]> =>
  (saved): saved is Value[] =>
    Array.isArray(saved) && saved.every(check)
