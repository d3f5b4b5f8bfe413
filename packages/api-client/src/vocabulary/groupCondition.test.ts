/*
 * Checks the group condition predicates against small configs, using a table for the results that
 * depend on the config and a separate test for a mismatched type.
 */
import {
  isFreeTextGroupCondition,
  isTemperatureGroupCondition,
  isTimeOfDayGroupCondition,
  isTimeOfYearGroupCondition,
  isVisitorGroupCondition,
  type GroupCondition,
} from './groupCondition'

/**
 * Keyed by condition type, so a table row picks its predicate by the same string that it puts into
 * the condition.
 */
const predicates = {
  temperature: isTemperatureGroupCondition,
  timeOfDay: isTimeOfDayGroupCondition,
  timeOfYear: isTimeOfYearGroupCondition,
  freeText: isFreeTextGroupCondition,
  visitor: isVisitorGroupCondition,
}

/**
 * The rows pin the edges: a range needs both keys and at least one number, empty text still counts
 * as text, and 7 allowed in a period of 7 fails where 6 passes.
 */
const cases: [GroupCondition['type'], config: Record<string, unknown>, holds: boolean][] = [
  ['temperature', { above: 30 }, false],
  ['temperature', { above: 30, below: null }, true],
  ['temperature', { above: null, below: null }, false],
  ['timeOfDay', { after: null, before: 3600 }, true],
  ['timeOfDay', { above: 1, below: 2 }, false],
  ['timeOfYear', { start: '04-01' }, false],
  ['timeOfYear', { start: '04-01', end: '10-01' }, true],
  ['freeText', { text: '' }, true],
  ['freeText', {}, false],
  ['visitor', { renewalPeriod: 7, countAllowedInPeriod: 7 }, false],
  ['visitor', { renewalPeriod: 7, countAllowedInPeriod: 6 }, true],
]

test.each(cases)('%s %j: %s', (type, config, holds) => {
  expect(predicates[type]({ type, config })).toBe(holds)
})

// This config would satisfy the temperature and free-text checks alike, so only the mismatched
// type can make them false.
test('a condition of another type never holds', () => {
  const config = { above: 1, below: 2, text: 'a', start: 1, end: 2 }
  expect(isTemperatureGroupCondition({ type: 'freeText', config })).toBe(false)
  expect(isFreeTextGroupCondition({ type: 'temperature', config })).toBe(false)
})
