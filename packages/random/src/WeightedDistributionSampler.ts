/*
 * Picks items at random in proportion to their weights. The constructor checks each weight through
 * `checkWeight`, turns the weights into running totals and settles the random source; `sample`
 * then draws one number below the sum and finds the entry whose total reaches it.
 */
import { BadArgumentsError, MetadataError } from '@quillon/error-types/MetadataError'

import { Random, RandomClass } from './RandomClass'

export const DEFAULT_WEIGHT = 1

type Weighted = { weight?: number }

/** Draws items as often as their weights say. */
export class WeightedDistributionSampler<Item extends Weighted> {
  /** Entry i is the sum of the weights of items 0 to i. */
  private readonly runningTotals: number[] = []
  private readonly sumOfWeights: number
  private readonly random: RandomClass

  constructor(
    private readonly items: readonly Item[],
    seed?: string,
  ) {
    let total = 0
    for (const item of items) {
      total += checkWeight(item)
      this.runningTotals.push(total)
    }
    // An empty list also ends here, since its total stays 0.
    if (total === 0) throw new BadArgumentsError('Sum of weights must be greater than zero')
    this.sumOfWeights = total
    // Without a seed, draws advance the shared `Random`, so other users of it affect the results.
    this.random = seed === undefined ? Random : new RandomClass(seed)
  }

  sample(): Omit<Item, 'weight'> {
    const randomValue = this.random.floatBetween(0, this.sumOfWeights)
    // Weights 1 and 3 give totals 1 and 4: a draw of 2.5 passes over 1 and stops at 4, the second
    // item.
    const item = this.items[this.runningTotals.findIndex((total) => total >= randomValue)]
    if (!item) {
      throw new MetadataError('Unexpected: sampled a random value greater than sum of weights', {
        randomValue,
        sumOfWeights: this.sumOfWeights,
      })
    }
    const { weight, ...rest } = item
    return rest
  }
}

function checkWeight(item: Weighted): number {
  const { weight = DEFAULT_WEIGHT } = item
  if (weight < 0) throw new BadArgumentsError('Negative weights are not allowed', { item })
  // NaN is not below 0, so it gets past the check above and is caught here.
  if (typeof weight !== 'number' || Number.isNaN(weight)) {
    throw new BadArgumentsError('Weight must be a number', { item })
  }
  return weight
}
