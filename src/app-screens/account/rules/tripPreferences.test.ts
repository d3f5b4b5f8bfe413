import { getMostRiders, getPreferableTypes } from './tripPreferences'

const all = ['adult', 'child', 'senior', 'other']

test.each([
  [['adult', 'child', 'adult', 'senior'], [], ['adult', 'child', 'senior']],
  [[], ['gone'], [...all, 'gone']],
  [['child'], ['gone', 'child'], ['child', 'gone']],
])('services that offer %j, and %j saved, give %j', (offered, saved, types) => {
  const preferences = saved.map((type) => ({ type }))
  expect(getPreferableTypes(offered, all, preferences)).toEqual(types)
})

test.each([
  [[], Infinity],
  [[{ maxRiders: 4 }, { maxRiders: 6 }], 6],
  [[{ maxRidersOtherInterfaces: 2, maxRiders: 8 }], 2],
  [[{ maxRidersOtherInterfaces: null, maxRiders: null }], Infinity],
] as const)('of %j up to %d can travel together', (services, most) => {
  expect(getMostRiders(services as never)).toBe(most)
})
