import { Resources } from '@quillon/api-client/vocabulary/resources'

/** The rider's promotions that still have something to give. */
export const PromoQueryKey = [Resources.PromoAllocations, 'unused'] as const

/** Begins the key of every question about the passes that riders hold. */
export const FarePassAllocationsQueryKey = [Resources.FarePassAllocations] as const

/** Begins the keys of the lists of passes on sale. */
export const FarePassesQueryKey = [Resources.FarePasses, Resources.FarePasses] as const
