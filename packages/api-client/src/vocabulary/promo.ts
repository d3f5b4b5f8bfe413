import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const PromoStatus = defineEnum(['enabled', 'disabled', 'archived'])
export type PromoStatus = EnumValue<typeof PromoStatus>

/** How a rider came by a promotion: by its code, for referring someone, or for being referred. */
export const PromoAllocationType = defineEnum(['promo', 'referralGive', 'referralGet'])
export type PromoAllocationType = EnumValue<typeof PromoAllocationType>

export const PromoAllocationStatus = defineEnum(['unused', 'expired', 'used', 'archived'])
export type PromoAllocationStatus = EnumValue<typeof PromoAllocationStatus>

export const FareRedemptionStatus = defineEnum(['pending', 'success', 'cancelled'])
export type FareRedemptionStatus = EnumValue<typeof FareRedemptionStatus>
