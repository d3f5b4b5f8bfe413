import { z } from 'zod'

/** What the calendar service carries along while a user connects a calendar. */
export const INylasStateSchema = z.object({
  userId: z.string(),
  organizationId: z.string(),
  returnUrl: z.string().describe('Where the browser goes when the connection stands'),
  expiryTs: z.number(),
})
