import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/**
 * How tips are suggested: as amounts, as shares of the fare, or as shares from a fare threshold
 * upward.
 */
export const TipPolicyType = defineEnum(['fixed', 'percentage', 'threshold'], {
  FixedOnly: 'fixed',
  PercentageOnly: 'percentage',
  PercentageThreshold: 'threshold',
})
export type TipPolicyType = EnumValue<typeof TipPolicyType>
