/*
 * Checks how zones are merged and how two lists of points are bounded. Signing in comes first, at
 * load, because getZones reads its feature flag from the organisation of the session. Each merging
 * case compares the same zones with the flag off and then on.
 */
import { runInAction } from 'mobx'

import type { Polygon, Position } from '@quillon/geometry/geoJson'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { getMergedBounds } from './getMergedBounds'
import { getZones } from './getZones'

signIn(startPlatform())

/**
 * Each square is 2 wide: those from 0 and 1 overlap, those from 0 and 5 lie 3 apart. An open one
 * lacks the closing point that a GeoJSON ring needs.
 */
const square = (west: number, { isOpen = false } = {}): Polygon => {
  const ring: Position[] = [
    [west, 0],
    [west + 2, 0],
    [west + 2, 2],
    [west, 2],
    [west, 0],
  ]
  return { type: 'Polygon', coordinates: [isOpen ? ring.slice(0, 4) : ring] }
}

test.each([
  ['one', [square(0)], ['mergedZones0']],
  ['two that overlap', [square(0), square(1)], ['mergedZones0']],
  ['two apart', [square(0), square(5)], ['mergedZones0', 'mergedZones1']],
  ['an open one', [square(0, { isOpen: true })], ['zone 0']],
  ['an open one among others', [square(0), square(1, { isOpen: true })], ['zone 0', 'zone 1']],
])('of zones that are to be merged, %s', (_, areas, ids) => {
  const zones = areas.map((area, index) => ({ id: `zone ${index}`, area }))
  // Without the flag the very same array comes back, not a copy.
  expect(getZones(zones)).toBe(zones)

  const organization = { ...AuthenticatorHelper.organization!, featureFlags: ['mergeZonesOnRider'] }
  runInAction(() => (AuthenticatorHelper.organization = organization))
  // One open ring makes the whole merge fail, so the closed square beside it keeps its own id as
  // well.
  expect(getZones(zones).map(({ id }) => id)).toEqual(ids)
  // The flag is taken away again, as the next case starts by expecting unmerged zones.
  runInAction(() => (AuthenticatorHelper.organization = { ...organization, featureFlags: [] }))
})

test('the bounds of two lists hold both, and either may be empty', () => {
  const points = [
    { latitude: 1, longitude: 2 },
    { latitude: 3, longitude: -4 },
  ]
  // A corner needn't be one of the points: the first takes latitude 1 from one and longitude -4
  // from the other.
  const corners = [
    { latitude: 1, longitude: -4 },
    { latitude: 3, longitude: 2 },
  ]
  expect(getMergedBounds(points, [])).toEqual(corners)
  expect(getMergedBounds([points[0]!], [points[1]!])).toEqual(corners)
  expect(getMergedBounds([], [])).toEqual([])
  // A large agency's zones and bus lines.
  expect(getMergedBounds(points, Array(250_000).fill(points[0]))).toEqual(corners)
})
