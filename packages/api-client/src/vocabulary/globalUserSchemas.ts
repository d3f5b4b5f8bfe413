import { z } from 'zod'

/* The one record that a user account has across all regions. */

export const globalUserAuthenticationParameterSchema = z.object({
  salt: z.string(),
  hash: z.string().optional(),
  pbkdf2Hash: z.string().optional(),
})

export const globalUserAuthenticationSchema = z.object({
  local: globalUserAuthenticationParameterSchema.optional(),
})

export const globalUserResponseSchema = z.object({
  id: z.string(),
  email: z.string(),
  authentication: globalUserAuthenticationSchema,
  secret: z.string(),
})
