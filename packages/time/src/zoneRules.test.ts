import { version } from 'moment-timezone/data/packed/latest.json'

import { moment } from './moment'

const hourOfNoon = (year: number, zone: string) =>
  moment
    .unix(Date.UTC(year, 6, 1, 16) / 1000)
    .tz(zone)
    .hour()

test('summer times are right until 2037, and since 1970 for screens that show old times', () => {
  const zones = ['America/Toronto', 'US/Eastern', 'Canada/Eastern']
  const hours = (year: number) => zones.map((zone) => hourOfNoon(year, zone))
  expect([moment().year(), 2032, 2037].map(hours)).toEqual(Array(3).fill([12, 12, 12]))

  jest.requireActual('./zoneHistory')
  expect([1970, 1999, 2020, 2037].map(hours)).toEqual(Array(4).fill([12, 12, 12]))
  expect(hourOfNoon(2020, 'GMT')).toBe(16)
})

test('the rules are those of the installed library: "npm run zones" brings them up to date', () => {
  expect(moment.tz.dataVersion).toBe(version)
})
