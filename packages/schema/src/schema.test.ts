/*
 * Checks the schema package through its index, which also re-exports Zod's `z`. One discriminated
 * union, `expiry`, serves the tests of discriminators, validation and JSON Schema.
 */
import {
  buildDiscriminatorEnum,
  defineEnum,
  extractDiscriminatorValues,
  satisfiesSchema,
  toJSONSchema,
  z,
} from './index'

const expiry = z.discriminatedUnion('type', [
  z.object({ type: z.literal('rolling'), days: z.number().describe('Days of use') }),
  z.object({ type: z.literal('calendarMonth') }),
])

test('an enumeration keeps the order of its values and the keys that differ', () => {
  const Resource = defineEnum(['user', 'url', 'paymentMethod'], { URL: 'url' })
  // Entries are compared as a list because object equality would ignore the order of the keys.
  expect(Object.entries(Resource)).toEqual([
    ['User', 'user'],
    ['URL', 'url'],
    ['PaymentMethod', 'paymentMethod'],
  ])
})

test('a discriminated union gives its values and their enumeration', () => {
  expect(extractDiscriminatorValues(expiry)).toEqual(['rolling', 'calendarMonth'])
  // Only the first letter is raised, so the capital inside `calendarMonth` stays.
  expect(buildDiscriminatorEnum(expiry)).toEqual({
    Rolling: 'rolling',
    CalendarMonth: 'calendarMonth',
  })
})

test('a refused value is an answer, not an error', () => {
  expect(satisfiesSchema({ type: 'rolling', days: 3 }, expiry)).toBe(true)
  // `undefined` stands for input that is not an object at all.
  expect(satisfiesSchema(undefined, expiry)).toBe(false)
})

test('the exported JSON Schema carries the descriptions', () => {
  expect(JSON.stringify(toJSONSchema(expiry))).toContain('"description":"Days of use"')
})
