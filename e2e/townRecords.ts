import { buildWorld } from '../sandbox/worlds'

/** Records have the same ids in every run, so addresses can name them. */
const [ferrow] = buildWorld('town').agencies

const [travelled] = buildWorld('many-trips').agencies

const [reviewed] = buildWorld('ride-to-review').agencies

const [riding] = buildWorld('ride-arriving-in-4-minutes').agencies
const [waiting] = buildWorld('ride-without-a-vehicle').agencies
const [changing] = buildWorld('journey-in-5-minutes').agencies

const byName = <Row extends { name?: string | null }>(rows: readonly Row[], name: string) =>
  rows.find((row) => row.name === name)!

export const library = byName(ferrow!.stops.all, 'Town Library')
export const station = byName(ferrow!.stops.all, 'Ferrow Station')
export const gym = byName(ferrow!.favoriteLocations.all, 'Westside Gym')
export const service = byName(ferrow!.services.all, 'Ferrow Flex')

export const rideAhead = travelled!.requests.all.at(-1)!
export const rideBehind = reviewed!.requests.all.at(-1)!
export const rideDueSoon = riding!.requests.all.at(-1)!
export const unmatchedRide = waiting!.requests.all.at(-1)!
export const journeyAhead = changing!.journeys.all[0]!

const [paying] = buildWorld('many-ways-to-pay').agencies

/** The saved method of a brand. */
export const methodOf = (brand: 'visa' | 'sepa' | 'nimoca') =>
  paying!.paymentMethods.where({ brand })[0]!

const [paidBeforehand] = buildWorld('paid-beforehand').agencies

export const pass = paidBeforehand!.farePasses.all[0]!
export const heldPass = paidBeforehand!.farePassAllocations.all[0]!
export const activeTicket = paidBeforehand!.tickets.where({ status: 'active' })[0]!
