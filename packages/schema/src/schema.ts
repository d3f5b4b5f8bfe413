/*
 * Offers small helpers over Zod: a yes-or-no validation, the discriminator values of a union, an
 * enumeration built from them, and JSON Schema export.
 */
import { z } from 'zod'

import { Case } from './case'

type DiscriminatedUnion = {
  def: { discriminator: string }
  options: readonly z.ZodObject[]
}

export function satisfiesSchema(value: unknown, schema: z.ZodType): boolean {
  return schema.safeParse(value).success
}

/**
 * Each option must hold a literal with a single value under the discriminator; Zod's `value`
 * throws for a literal with several.
 */
export function extractDiscriminatorValues(union: DiscriminatedUnion): string[] {
  return union.options.map((option) => {
    const literal = option.shape[union.def.discriminator] as z.ZodLiteral<string>
    return literal.value
  })
}

export function buildDiscriminatorEnum(union: DiscriminatedUnion): Record<string, string> {
  return Object.fromEntries(
    extractDiscriminatorValues(union).map((value) => [Case.uppercaseFirst(value), value]),
  )
}

export function toJSONSchema(schema: z.ZodType) {
  return z.toJSONSchema(schema)
}
