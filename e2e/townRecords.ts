import { buildWorld } from '../sandbox/worlds'

/** Records have the same ids in every run, so addresses can name them. */
const [ferrow] = buildWorld('town').agencies

const [travelled] = buildWorld('many-trips').agencies

const [reviewed] = buildWorld('ride-to-review').agencies

const byName = <Row extends { name?: string | null }>(rows: readonly Row[], name: string) =>
  rows.find((row) => row.name === name)!

export const library = byName(ferrow!.stops.all, 'Town Library')
export const station = byName(ferrow!.stops.all, 'Ferrow Station')
export const gym = byName(ferrow!.favoriteLocations.all, 'Westside Gym')
export const service = byName(ferrow!.services.all, 'Ferrow Flex')

export const rideAhead = travelled!.requests.all.at(-1)!
export const rideBehind = reviewed!.requests.all.at(-1)!

const [paying] = buildWorld('many-ways-to-pay').agencies

/** The saved method of a brand. */
export const methodOf = (brand: 'visa' | 'sepa' | 'nimoca') =>
  paying!.paymentMethods.where({ brand })[0]!
