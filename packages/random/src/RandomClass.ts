import { BadArgumentsError } from '@quillon/error-types/MetadataError'

import { createGenerator, type Generator } from './generator'

const DEFAULT_SEED = '123456789'
const CHARACTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789'

// prettier-ignore
const COLORS = [
  'Black', 'Silver', 'Gray', 'White', 'Maroon', 'Red', 'Purple', 'Fuchsia',
  'Green', 'Lime', 'Olive', 'Yellow', 'Navy', 'Blue', 'Teal', 'Aqua',
] as const

/** A random source that repeats its sequence for the same seed. */
export class RandomClass {
  private numbers!: Generator
  /** Texts and samples draw from a sequence of their own. */
  private samples!: Generator

  constructor(seed = DEFAULT_SEED) {
    this.setSeed(seed)
  }

  static assertMinLessThanMax(min: number, max: number): void {
    if (max < min) {
      throw new BadArgumentsError(`Min (${min}) should not be greater than max (${max})`)
    }
  }

  setSeed(seed: string): void {
    this.numbers = createGenerator(seed)
    this.samples = createGenerator(`${seed}/samples`)
  }

  /** The upper bound is excluded. */
  floatBetween(min: number, max: number): number {
    RandomClass.assertMinLessThanMax(min, max)
    return min + this.numbers() * (max - min)
  }

  /** Both bounds are included. */
  intBetween(min: number, max: number): number {
    RandomClass.assertMinLessThanMax(min, max)
    return min + Math.floor(this.numbers() * (max - min + 1))
  }

  bool(probability: number): boolean {
    if (!(probability >= 0 && probability <= 1)) {
      throw new BadArgumentsError(`Value provided (${probability}) is not a valid probability`)
    }
    return this.floatBetween(0, 1) < probability
  }

  string(length: number): string {
    const draw = () => CHARACTERS.charAt(Math.floor(this.samples() * CHARACTERS.length))
    return Array.from({ length }, draw).join('')
  }

  color(): (typeof COLORS)[number] {
    return this.chooseValue(COLORS)
  }

  chooseValue<Value>(values: readonly Value[]): Value {
    if (values.length === 0) throw new BadArgumentsError('Cannot choose value from empty array')
    return values[this.intBetween(0, values.length - 1)] as Value
  }

  /** Elements from different positions, in random order. */
  pick<Value>(array: readonly Value[], quantity: number): Value[] {
    if (quantity > array.length) {
      throw new BadArgumentsError('Quantity must be less than array length', { array, quantity })
    }
    const rest = [...array]
    return Array.from(
      { length: quantity },
      () => rest.splice(Math.floor(this.samples() * rest.length), 1)[0] as Value,
    )
  }

  /** Shuffles the list itself. Every element leaves its place. */
  shuffle<Value>(array: Value[]): Value[] {
    for (let last = array.length - 1; last > 0; last--) {
      const other = Math.floor(this.floatBetween(0, 1) * last)
      const moved = array[last] as Value
      array[last] = array[other] as Value
      array[other] = moved
    }
    return array
  }
}

/** The shared source. Whoever needs a sequence of their own makes one with a seed. */
export const Random = new RandomClass()
