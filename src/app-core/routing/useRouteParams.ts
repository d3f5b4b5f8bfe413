import { useRoute } from 'expo-router'
import type { z } from 'zod'

/**
 * The parameters of the screen that calls, or null when they don't satisfy the schema. The router's
 * own hook would decode them a second time and make "50+" of "50%2B".
 */
export function useRouteParams<Schema extends z.ZodType>(schema: Schema): z.output<Schema> | null {
  const { params } = useRoute()
  const result = schema.safeParse(params ?? {})
  return result.success ? result.data : null
}
