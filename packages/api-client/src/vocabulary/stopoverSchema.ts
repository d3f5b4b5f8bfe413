import { z } from 'zod'

import { pointSchema } from '@quillon/geometry/schemas'

/** One stop on the way that a vehicle has left. */
export const stopoverSchema = z.object({ location: pointSchema })
export type Stopover = z.infer<typeof stopoverSchema>
