/*
 * Checks the padding around a ride, the points that frame its pickup and the lines of its walks.
 * The cases share one ride with both walks and a variant of it with a pickup radius. Neither may
 * be changed by the code under test, since later cases read them again.
 */
import { SlotType } from '@quillon/domain-logic/slot'
import { buildLineString, buildPoint } from '@quillon/geometry/geoJson'

import { MapMarkerHelper } from './MapMarkerHelper'
import type { RideEnds } from './rideEnds'
import { WalkingPolylineInfoBuilder } from './WalkingPolylineInfoBuilder'

/**
 * Longitude comes first. Door and kerb are 0.001 degrees of latitude apart, about 111 metres, so
 * they don't count as the same place.
 */
const door = buildPoint(-74.2, 45.36)
const kerb = buildPoint(-74.2, 45.361)
const stop = buildPoint(-74.1, 45.37)
const shop = buildPoint(-74.1, 45.371)

const ride: RideEnds = {
  requestedPickupLocation: door,
  scheduledPickupLocation: kerb,
  requestedDropoffLocation: shop,
  scheduledDropoffLocation: stop,
  pickupWalkingDuration: 90,
  pickupWalkingPolyline: buildLineString([door.coordinates, [-74.2001, 45.3605]]),
  dropoffWalkingDuration: 0,
  dropoffWalkingPolyline: buildLineString([[-74.1001, 45.3705], shop.coordinates]),
}
const withArea: RideEnds = { ...ride, scheduledPickupRadius: 200 }

// Expected values run top, right, bottom, left. With a sheet of 264 the third case gives 32 + 64 +
// 132 = 228 at the top and 32 + 0 + 132 = 164 at the bottom. In the last, 32 - 100 is negative and
// becomes 0.
test.each([
  [undefined, undefined, [96, 64, 32, 64]],
  [
    withArea,
    { bottomSheetHeight: 300, extraPadding: MapMarkerHelper.EmptyPadding },
    [200, 50, 200, 50],
  ],
  [
    ride,
    { bottomSheetHeight: 264, extraPadding: { top: 64, right: 64, bottom: 0, left: 64 } },
    [228, 96, 164, 96],
  ],
  [ride, { extraPadding: { top: -100, right: 0, bottom: 0, left: 0 } }, [0, 32, 32, 32]],
])('a ride keeps clear of the edges and of the sheet', (shown, options, expected) => {
  const { top, right, bottom, left } = MapMarkerHelper.getEdgePadding(shown, options)
  expect([top, right, bottom, left]).toEqual(expected)
})

test('a pickup whose place isn’t settled is shown as the area around the rider, without a walk', () => {
  expect(MapMarkerHelper.getPickupLocation(ride)).toBe(kerb)
  expect(MapMarkerHelper.getPickupLocation(withArea)).toBe(door)
  // Door, kerb and the second point of the walk. The walk's first point is the door again and is
  // dropped as a repeat.
  expect(MapMarkerHelper.getPickupMarkerCoordinates(ride)).toHaveLength(3)
  expect(MapMarkerHelper.getPickupMarkerCoordinates(withArea)).toHaveLength(2 + 64)
})

test('walks reach the vehicle, and are left out while nobody knows where it stops', () => {
  const walkOf = (shown: RideEnds, slot: SlotType) =>
    WalkingPolylineInfoBuilder.build(shown, slot, false)?.walkingPolyline
  expect(walkOf(ride, SlotType.Pickup)?.at(-1)).toEqual({ latitude: 45.361, longitude: -74.2 })
  // The duration of this walk is 0, and it is still built.
  expect(walkOf(ride, SlotType.Dropoff)?.[0]).toEqual({ latitude: 45.37, longitude: -74.1 })
  expect(walkOf({ ...ride, scheduledPickupLocation: null }, SlotType.Pickup)).toBeUndefined()
  expect(walkOf({ ...ride, dropoffWalkingDuration: null }, SlotType.Dropoff)).toBeUndefined()
  // Adding the stop to the drawn line must not lengthen the ride's own.
  expect(ride.pickupWalkingPolyline?.coordinates).toHaveLength(2)
})
