/*
 * Tests the fare-rule schema from outside, by wrapping one condition, modifier or rule in
 * otherwise minimal data and asking whether the whole parses. Because the rest of the wrapper is
 * valid, the answer depends on the part under test. Further tests cover the parser that throws,
 * the cheap check for the data's form, and the export to JSON Schema.
 */
import { toJSONSchema } from '@quillon/schema'

import { isV2FareRuleData, FareRuleV2DataSchema, parseFareRuleV2Data } from './fareRuleData'

/**
 * `safeParse` reports a failure instead of throwing, so refused data becomes a plain false.
 */
const accepts = (value: unknown) => FareRuleV2DataSchema.safeParse(value).success
const withCondition = (condition: object) => ({ fares: [{ conditions: [condition] }], rules: [] })
const withRule = (rule: object) => ({ fares: [], rules: [rule] })
const withModifier = (modifier: object) => ({
  fares: [{ fareOverrideModifiers: [modifier] }],
  rules: [],
})
/**
 * The count excludes the innermost promotion condition: `nestedOrs(2)` is an "or" holding an "or"
 * that holds HAS_PROMO.
 */
const nestedOrs = (levels: number): object =>
  levels === 0 ? { type: 'HAS_PROMO' } : { type: 'OR', conditions: [nestedOrs(levels - 1)] }

// The hour range may run backwards, from 22:00 to 06:00, so the schema must not demand that `from`
// precede `to`. The last two cases sit on either side of the nesting limit.
test.each([
  ['an hour range past midnight', { type: 'TIME', hours: [{ from: '22:00', to: '06:00' }] }, true],
  ['an hour of one digit', { type: 'TIME', hours: [{ from: '7:30', to: '08:00' }] }, false],
  ['weekdays from 1 to 7', { type: 'TIME', days: [1, 7] }, true],
  ['weekday 0', { type: 'TIME', days: [0] }, false],
  ['a local date and time', { type: 'TIME', after: '2024-03-01T06:00:00' }, true],
  ['a time with its zone', { type: 'TIME', after: '2024-03-01T06:00:00Z' }, false],
  ['a rider count of none', { type: 'RIDER_COUNT', count: 0 }, true],
  ['a ride count without its period', { type: 'RIDE_COUNT', min: 3 }, false],
  ['an unknown condition', { type: 'WEATHER' }, false],
  ['ten nested ors', nestedOrs(10), true],
  ['eleven nested ors', nestedOrs(11), false],
])('a condition with %s', (_, condition, accepted) => {
  expect(accepts(withCondition(condition))).toBe(accepted)
})

test('prices may name some of the rider types, but no others', () => {
  expect(accepts(withModifier({ type: 'RIDER_TYPE', prices: { adult: 250 } }))).toBe(true)
  expect(accepts(withModifier({ type: 'RIDER_TYPE', prices: { baby: 0 } }))).toBe(false)
})

test('a rule charges at least one rider', () => {
  expect(accepts(withRule({ type: 'ChargeFirstNRiders', numRidersToCharge: 1 }))).toBe(true)
  expect(accepts(withRule({ type: 'ChargeFirstNRiders', numRidersToCharge: 0 }))).toBe(false)
})

test('parsing drops unknown keys and refuses what does not fit', () => {
  // Unknown keys vanish both at the top, as with `id`, and inside a fare, as with `note`.
  expect(parseFareRuleV2Data({ fares: [{ fare: 250, note: '' }], rules: [], id: 1 })).toEqual({
    fares: [{ fare: 250 }],
    rules: [],
  })
  // `toThrow` looks for this text within the message, so the error has to name the missing key.
  expect(() => parseFareRuleV2Data({ fares: [] })).toThrow('rules')
})

test('the form of the data is told by its two lists, whatever they hold', () => {
  // Key presence alone decides, so the wrong value types still pass here; full validation is left
  // to the parser.
  expect(isV2FareRuleData({ fares: 1, rules: '' })).toBe(true)
  // The string contains both words but has no such keys, and null must give false without
  // throwing.
  expect([{ fares: [] }, null, 'fares rules'].some(isV2FareRuleData)).toBe(false)
})

test('the schema can be exported as a document', () => {
  expect(JSON.stringify(toJSONSchema(FareRuleV2DataSchema))).toContain('perDistanceFare')
})
