import type { ModifierDefinition } from '../../fareModifier'
import { ModifierType } from '../../fareRule'
import type { RiderType } from '../../rider'

/** Turns a rider's price into another. Positions count all riders of the trip from 0. */
export type PricingStep = (riderType: RiderType, price: number, position: number) => number

type Tiers = Extract<ModifierDefinition, { type: typeof ModifierType.RiderIndexTiers }>

export const V2ModifierEvaluator = {
  create(modifier: ModifierDefinition): PricingStep {
    switch (modifier.type) {
      case ModifierType.RiderType:
        return (riderType, price) => modifier.prices[riderType] ?? price
      case ModifierType.ExplicitFares:
        return (_, price, position) => modifier.prices[position] ?? price
      case ModifierType.RiderIndex:
        return (_, price, position) => (position >= modifier.minIndex ? modifier.price : price)
      case ModifierType.RiderIndexTiers:
        return createTiersStep(modifier)
    }
  },
}

/** With rider types, the tiers count those riders alone: the step must then see them in order. */
function createTiersStep({ tiers, riderTypes }: Tiers): PricingStep {
  let counted = 0
  return (riderType, price, position) => {
    if (position === 0) counted = 0
    if (riderTypes && !riderTypes.includes(riderType)) return price
    const tierIndex = riderTypes ? counted++ : position
    const tier = tiers.find(
      ({ startIndex, endIndex = Infinity }) => startIndex <= tierIndex && tierIndex <= endIndex,
    )
    return tier?.price ?? price
  }
}
