/*
 * Checks the seeded random source and the weighted sampler through the package's index. Fixed
 * seeds make the statistical tests give the same counts in each run, so their tolerances cannot
 * fail by chance.
 */
import { RandomClass, WeightedDistributionSampler } from './index'

/**
 * Floats and integers come from one generator, texts and picks from the other, so a comparison of
 * two draws covers both sequences.
 */
const draw = (random: RandomClass) => [
  random.floatBetween(0, 1),
  random.intBetween(0, 1e9),
  random.string(8),
  random.pick([1, 2, 3, 4, 5, 6, 7, 8], 4),
]

test('a seed repeats its sequence, and another seed has another', () => {
  const random = new RandomClass('a')
  const sequence = draw(random)
  expect(draw(new RandomClass('a'))).toEqual(sequence)
  // The same instance goes on in its sequence; only `setSeed` takes it back to the start.
  expect(draw(random)).not.toEqual(sequence)
  random.setSeed('a')
  expect(draw(random)).toEqual(sequence)
  expect(draw(new RandomClass('b'))).not.toEqual(sequence)
})

test('whole numbers are spread evenly over both bounds', () => {
  const random = new RandomClass()
  const counts = [0, 0, 0, 0]
  for (let i = 0; i < 4000; i++) counts[random.intBetween(0, 3)]! += 1
  // 4000 draws over four values make 1000 expected for each. Rounding instead of flooring would
  // give 0 and 3 about half the share of 1 and 2.
  for (const count of counts) expect(Math.abs(count - 1000)).toBeLessThan(100)
})

test('bounds, probabilities and quantities are checked', () => {
  const random = new RandomClass()
  expect(random.intBetween(3, 3)).toBe(3)
  expect(() => random.floatBetween(2, 1)).toThrow('Min (2) should not be greater than max (1)')
  expect([random.bool(1), random.bool(0)]).toEqual([true, false])
  expect(() => random.bool(1.5)).toThrow('not a valid probability')
  expect(() => random.chooseValue([])).toThrow('Cannot choose value from empty array')
  // The order of a pick is random, so it is sorted before the comparison.
  expect(random.pick([1, 2, 3], 3).sort()).toEqual([1, 2, 3])
  expect(() => random.pick([1], 2)).toThrow('Quantity must be less than array length')
})

test('a shuffle leaves no element in its place', () => {
  const list = [0, 1, 2, 3, 4, 5]
  const shuffled = new RandomClass().shuffle(list)
  // `toBe` compares identity: the list is shuffled in place and returned.
  expect(shuffled).toBe(list)
  expect(shuffled.filter((value, index) => value === index)).toEqual([])
  expect([...shuffled].sort()).toEqual([0, 1, 2, 3, 4, 5])
})

test('items are drawn as often as they weigh', () => {
  const items = [{ name: 'never', weight: 0 }, { name: 'once' }, { name: 'thrice', weight: 3 }]
  const sampler = new WeightedDistributionSampler(items, 'seed')
  const draws = Array.from({ length: 4000 }, () => sampler.sample())
  expect(draws).not.toContainEqual({ name: 'never' })
  const share = draws.filter(({ name }) => name === 'thrice').length / draws.length
  // Weights 0, 1 (the default) and 3 add up to 4, so the expected share is 3/4. One digit of
  // precision allows a difference below 0.05.
  expect(share).toBeCloseTo(0.75, 1)
})

test.each([
  [[{ weight: 0 }, { weight: 0 }], 'Sum of weights must be greater than zero'],
  [[], 'Sum of weights must be greater than zero'],
  [[{ weight: -1 }], 'Negative weights are not allowed'],
  [[{ weight: NaN }], 'Weight must be a number'],
])('the weights %j are refused', (items, message) => {
  expect(() => new WeightedDistributionSampler(items)).toThrow(message)
})
