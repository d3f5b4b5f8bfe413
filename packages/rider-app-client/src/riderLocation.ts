/*
 * Defines how a rider's position is sent during a ride: the body, the answer and the route that
 * joins them. The answer extends the body, so a field or limit changed there changes in both.
 */
import { z } from 'zod'

import type { Contract } from '@quillon/http-client-utils/typed-rest/contract'

/**
 * All bounds are inclusive, so a heading may be 0 or 360. The timestamp is in milliseconds, unlike
 * the seconds of the reports.
 */
export const riderLocationBodySchema = z.object({
  location: z
    .object({
      lat: z.number().min(-90).max(90).describe('Latitude'),
      lng: z.number().min(-180).max(180).describe('Longitude'),
    })
    .describe("The rider's coordinates"),
  heading: z.number().min(0).max(360).optional().describe('Direction of travel in degrees'),
  speed: z.number().min(0).optional().describe("The rider's current speed"),
  accuracy: z.number().min(0).optional().describe('Radius of uncertainty in metres'),
  timestamp: z.number().describe('When the position was recorded, in Unix milliseconds'),
})
export type RiderLocationBody = z.infer<typeof riderLocationBodySchema>

export const riderLocationResponseSchema = riderLocationBodySchema.extend({
  requestId: z.string().describe('The request that the update belongs to'),
})
export type RiderLocationResponse = z.infer<typeof riderLocationResponseSchema>

/**
 * The request's id travels in the path and not in the body; the answer carries it as a field.
 */
export const riderLocationRouter = {
  post: {
    method: 'POST',
    path: '/riderApp/rider/location/:requestId',
    body: riderLocationBodySchema,
    responses: { 200: riderLocationResponseSchema },
    summary: "Updates the rider's position during a ride",
  },
} as const satisfies Contract
