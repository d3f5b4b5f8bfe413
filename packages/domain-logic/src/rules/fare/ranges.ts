export type Bounds = { min?: number; max?: number }

export function isWithin({ min = -Infinity, max = Infinity }: Bounds) {
  return (value: number) => min <= value && value <= max
}

export function isIn<Value>(values: readonly Value[], value: Value | undefined): boolean {
  return value !== undefined && values.includes(value)
}

/** Whole again what a division or subtraction left a hair beside: boundaries belong to the rider. */
export const withoutNoise = (value: number) => Number(value.toFixed(9))
