/*
 * Builds the named worlds at the start time of the tests and picks out the records that tests
 * refer to. Each record comes from the first agency of its world, so its id is meant for tests
 * that open a world holding it. The worlds are built on import, before a test runs.
 */
import { startTs } from './startTime'
import { buildWorld, type WorldName } from '../sandbox/worlds'

/** Records have the same ids in every run, so addresses can name them. */
const agenciesOf = (world: WorldName) => buildWorld(world, { startTs }).agencies

const [ferrow] = agenciesOf('town')

const [travelled] = agenciesOf('many-trips')

const [reviewed] = agenciesOf('ride-to-review')

const [riding] = agenciesOf('ride-arriving-in-4-minutes')
const [waiting] = agenciesOf('ride-without-a-vehicle')
const [changing] = agenciesOf('journey-in-5-minutes')

/**
 * A name that no row has gives `undefined`, which surfaces only where a field of it is first read.
 */
const byName = <Row extends { name?: string | null }>(rows: readonly Row[], name: string) =>
  rows.find((row) => row.name === name)!

export const { organization } = ferrow!
export const library = byName(ferrow!.stops.all, 'Town Library')
export const station = byName(ferrow!.stops.all, 'Ferrow Station')
export const gym = byName(ferrow!.favoriteLocations.all, 'Westside Gym')
export const service = byName(ferrow!.services.all, 'Ferrow Flex')

/**
 * Chosen by its place and not by name: a request added behind it in that world would be taken
 * instead.
 */
export const rideAhead = travelled!.requests.all.at(-1)!
export const rideBehind = reviewed!.requests.all.at(-1)!
export const rideDueSoon = riding!.requests.all.at(-1)!
export const unmatchedRide = waiting!.requests.all.at(-1)!
export const journeyAhead = changing!.journeys.all[0]!

const [paying] = agenciesOf('many-ways-to-pay')

/** The saved method of a brand. */
export const methodOf = (brand: 'visa' | 'sepa' | 'nimoca') =>
  paying!.paymentMethods.where({ brand })[0]!

const [paidBeforehand] = agenciesOf('paid-beforehand')

export const pass = paidBeforehand!.farePasses.all[0]!
export const heldPass = paidBeforehand!.farePassAllocations.all[0]!
/**
 * The first active one, whatever tickets in another state stand before it.
 */
export const activeTicket = paidBeforehand!.tickets.where({ status: 'active' })[0]!
