import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const BillingMethod = defineEnum([
  'annualProrated',
  'annualBaseMonthlyOverage',
  'monthlyMetered',
])
export type BillingMethod = EnumValue<typeof BillingMethod>

export const OverdueStatus = defineEnum(['none', 'warning', 'critical'])
export type OverdueStatus = EnumValue<typeof OverdueStatus>
