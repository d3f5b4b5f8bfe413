import { runInAction } from 'mobx'

import type { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'
import { buildPoint, type Polygon } from '@quillon/geometry/geoJson'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import type { StoredZone } from '@/app-screens/plan-trip/stores/ServiceStore'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { PointValidator } from './PointValidator'

const { organization } = signIn(startPlatform()).agency

/** Zones lie side by side, one degree wide each; where two services meet, their zones overlap. */
function zone(serviceId: string, west: number, direction: StoredZone['direction']): StoredZone {
  const east = west + 1
  const ring: Polygon['coordinates'][0] = [
    [west, 0],
    [east, 0],
    [east, 1],
    [west, 1],
    [west, 0],
  ]
  return { serviceId, direction, area: { type: 'Polygon', coordinates: [ring] } }
}
const zones = [
  zone('bus', 0, 'any'),
  zone('bus', 1, 'dropoff'),
  zone('bus', 2, 'pickup'),
  zone('taxi', 2, 'dropoff'),
  zone('taxi', 3, 'any'),
]
const places = { bus: 0.5, busDropoff: 1.5, busPickupTaxiDropoff: 2.5, taxi: 3.5, sea: 9 }
type Place = keyof typeof places

function validate(flags: FeatureFlag[], from: Place, to: Place) {
  runInAction(() => {
    AuthenticatorHelper.organization = { ...organization, featureFlags: flags }
  })
  const validator = new PointValidator(new Map(zones.map((each, id) => [`${id}`, each])))
  const [pickup, dropoff] = [from, to].map((place) => buildPoint(places[place], 0.5))
  return validator.validatePickupAndDropoff(pickup!, dropoff!, 'origin')
}

const isChecked: FeatureFlag[] = ['validatePickupAndDropoffLocationsRider']

test.each<[from: Place, to: Place, origin: RegExp | null, destination: RegExp | null]>([
  ['sea', 'bus', /^Pickup isn't in service area/, null],
  ['bus', 'sea', null, /^Dropoff isn't in service area/],
  ['busDropoff', 'bus', /^Pickup isn't available to the dropoff/, null],
  ['bus', 'taxi', null, /^Dropoff isn't available from the pickup/],
])('from %s to %s the rider is told what is wrong', (from, to, origin, destination) => {
  const told = (text: RegExp | null) => text && expect.stringMatching(text)
  expect(validate(isChecked, from, to)).toEqual({
    origin: told(origin),
    destination: told(destination),
  })
})

test.each<[from: Place, to: Place, flags: FeatureFlag[]]>([
  ['bus', 'busDropoff', isChecked],
  // Some service drops off there, and the pickup's own reaches it: that is enough.
  ['bus', 'busPickupTaxiDropoff', isChecked],
  ['sea', 'sea', []],
  ['sea', 'sea', [...isChecked, 'multimodal']],
])('from %s to %s with %j nothing is wrong', (from, to, flags) => {
  expect(validate(flags, from, to)).toBeNull()
})
