import { z } from 'zod'

import { pointSchema } from '@quillon/geometry/schemas'

/** The middle of all of an organisation's zones, and how far they reach from it. */
export const organizationZonesCentroidResponseSchema = z.object({
  centroidPoint: pointSchema.nullable(),
  centroidRadius: z.number().nullable(),
})
