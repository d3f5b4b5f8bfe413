/*
 * Describes the outcome of ranking fleets for a trip, with the success flag telling the two shapes
 * apart.
 */
import { z } from 'zod'

import { FailureSource } from '@quillon/error-types/FailureSource'

import { ServiceFleetPriority } from './service'

const fleetRankingSchema = z.object({
  fleetIds: z.array(z.string()),
  priority: z.enum(ServiceFleetPriority),
  showFleetEstimates: z.boolean().optional(),
})

/**
 * Both times must be present, though either may be null.
 */
export const FleetRankingSuccessSchema = fleetRankingSchema.extend({
  success: z.literal(true),
  details: z.object({
    scheduledPickupTs: z.number().nullable(),
    scheduledDropoffTs: z.number().nullable(),
  }),
})

/**
 * Still carries the fleet ids and the priority; the error itself may be absent.
 */
export const FleetRankingFailureSchema = fleetRankingSchema.extend({
  success: z.literal(false),
  error: z.object({ failureMessage: z.string(), failureSource: z.enum(FailureSource) }).optional(),
})

/** Whether the dispatcher could place a trip with some of the fleets. */
export type FleetRanking =
  z.infer<typeof FleetRankingSuccessSchema> | z.infer<typeof FleetRankingFailureSchema>
