/*
 * Builds journeys out of parts that can be timed forwards from a start or backwards from an end.
 * For each way by bus, a part to the stop and a part from it are chosen first, then a bus is found
 * that leaves time for them, and only then are both parts fixed around that bus. The whole way on
 * foot and the whole way by ride are added beside these. Rides are planned with estimateRide,
 * which stores each offer in the agency, so planning alone already changes the world.
 */
import type { JourneyOption, JourneyOptionLeg } from '@quillon/api-client/records/journeyOption'
import type { Service } from '@quillon/api-client/records/service'
import { RiderSemantics } from '@quillon/domain-logic/rider'
import { buildLineString, buildPoint, type Position } from '@quillon/geometry/geoJson'
import { PolylineUtils } from '@quillon/geometry/PolylineUtils'

import { rulesOf } from './dispatchRules'
import { addressOf, estimateRide, isServed, type Party } from './estimateRide'
import type { Agency, World } from '../core/World'
import { findWalk } from '../town'
import { findBuses, findBusWays, type BusWay } from '../transit/busRides'
import { timetableAt } from '../transit/trips'

type AskedJourney = Party & {
  riderId: string
  from: Position
  to: Position
  /** When the rider leaves, or arrives with `arriveBy`. */
  ts: number
  arriveBy: boolean
}

const minute = 60
/** Nobody walks further to a stop when there is a ride. */
const longestWalk = 10 * minute
/**
 * Beyond this, walking the whole way is not offered as a journey.
 */
const longestWholeWalk = 40 * minute
/**
 * Time to spare at the stop before the bus leaves, and after it when the journey is planned back
 * from its end.
 */
const changeSeconds = 2 * minute
/** What a ride to or from a stop may take, until its vehicle is known. */
const rideSeconds = 20 * minute

const encode = (line: Position[]) => PolylineUtils.encodeLineString(buildLineString(line))

const everyLeg = {
  nextDepartures: [],
  steps: [],
  alerts: [],
  pickupType: 'SCHEDULED',
  dropoffType: 'SCHEDULED',
} satisfies Partial<JourneyOptionLeg>

/** One part of a journey: given when it may begin, or must be over, it says how it goes. */
type Part = {
  /**
   * What to reckon with before the leg is known: exact for a walk, a flat guess for a ride.
   */
  seconds: number
  /**
   * Gives undefined when no vehicle can be had, and the journey is then dropped.
   */
  leg: (time: { fromTs: number } | { untilTs: number }) => JourneyOptionLeg | undefined
}

function walkPart(from: Position, to: Position): Part {
  const { line, distance, duration } = findWalk(from, to)
  return {
    seconds: duration,
    leg(time) {
      // Backwards, a walk of 300 seconds that must be over at 1000 starts at 700.
      const startTs = 'fromTs' in time ? time.fromTs : time.untilTs - duration
      return {
        ...everyLeg,
        mode: 'walk',
        duration,
        travelDistanceM: distance,
        polyline: encode(line),
        startTs,
        endTs: startTs + duration,
        pickupLocation: buildPoint(...from),
        dropoffLocation: buildPoint(...to),
      }
    },
  }
}

const ridePart = (
  world: World,
  agency: Agency,
  service: Service,
  { riderId, riders, accessibilityFeatures }: AskedJourney,
  [from, to]: [Position, Position],
): Part => ({
  seconds: rideSeconds,
  leg(time) {
    // Called only once the time is settled, since each successful call leaves a ride in the
    // agency. The walks to and from the vehicle's halts are part of that estimate, not legs of
    // their own.
    const ride = estimateRide(world, agency, {
      riderId,
      riders,
      accessibilityFeatures,
      service,
      from: { position: from },
      to: { position: to },
      ...('fromTs' in time ? { fromTs: time.fromTs } : { arriveByTs: time.untilTs }),
    })
    // A taken ride has an estimate as well, but nobody could travel with it.
    if (!ride || ride.isTaken) return undefined
    const { estimate, toDropoff } = ride
    const { estimatedPickupTime: pickup, estimatedDropoffTime: dropoff } = estimate
    return {
      ...everyLeg,
      mode: 'onDemand',
      estimate,
      duration: toDropoff.duration,
      travelDistanceM: toDropoff.distance,
      polyline: encode(toDropoff.line),
      pickupAddress: estimate.requestedPickupAddress,
      pickupLocation: estimate.requestedPickupLocation,
      dropoffAddress: estimate.requestedDropoffAddress,
      dropoffLocation: estimate.requestedDropoffLocation,
      startTs: pickup.ts,
      startMinTs: pickup.minTs,
      startMaxTs: pickup.maxTs,
      endTs: dropoff.ts,
      endMinTs: dropoff.minTs,
      endMaxTs: dropoff.maxTs,
    }
  },
})

/**
 * Finds one bus for a way and describes the trip between its two stops. Here untilTs is when the
 * rider must be off the bus, not when it leaves; Infinity asks for the first bus from fromTs on.
 */
function busLeg(
  agency: Agency,
  way: BusWay,
  { fromTs, untilTs }: { fromTs: number; untilTs: number },
): JourneyOptionLeg | undefined {
  const { organization, isBusBookedByPhone } = agency
  const { pattern, board, exit, seconds } = way
  const buses = findBuses(agency, way, timetableAt(fromTs, organization.timezone))
  // Relies on the buses being in order of time. With a trip of 600 seconds and untilTs 5000, the
  // last bus that leaves by 4400 is taken.
  const bus = untilTs === Infinity ? buses[0] : buses.findLast(({ ts }) => ts + seconds <= untilTs)
  if (!bus) return undefined
  const { line, id: tripGtfsId } = bus.trip
  // Leg n joins stops n and n + 1, so boarding at 2 and leaving at 5 takes legs 2 to 4 but stops 2
  // to 5, hence the extra one in the next slice.
  const legs = pattern.legs.slice(board, exit)
  const stops = pattern.stops.slice(board, exit + 1)
  const [first, last] = [stops[0]!, stops.at(-1)!]
  return {
    ...everyLeg,
    mode: (line.mode ?? 'BUS').toLowerCase() as JourneyOptionLeg['mode'],
    duration: seconds,
    travelDistanceM: legs.reduce((sum, { distance }) => sum + distance, 0),
    polyline: encode(legs.flatMap((leg) => leg.line)),
    startTs: bus.ts,
    endTs: bus.ts + seconds,
    pickupAddress: first.name,
    pickupLocation: buildPoint(...first.position),
    dropoffAddress: last.name,
    dropoffLocation: buildPoint(...last.position),
    routeGtfsId: line.id,
    routeShortName: line.shortName,
    routeLongName: line.longName,
    routeColor: line.color,
    routeTextColor: line.textColor,
    tripGtfsId,
    headsign: pattern.stops.at(-1)!.name,
    directionId: String(pattern.direction),
    interlineWithPreviousLeg: false,
    nextDepartures: buses
      .filter(({ ts }) => ts > bus.ts)
      .slice(0, 3)
      .map(({ ts }) => ({ ts })),
    steps: stops.map(({ id, name, position }) => ({
      name,
      location: buildPoint(...position),
      gtfsId: id,
    })),
    ...(isBusBookedByPhone && {
      pickupType: 'CALL_AGENCY',
      agencyPhoneNumber: organization.phoneNumber,
    }),
  }
}

/**
 * Sums up the legs as one option. There must be at least one leg, in order of travel, because the
 * start is read from the first and the end from the last.
 */
function asOption(agency: Agency, asked: AskedJourney, legs: JourneyOptionLeg[]): JourneyOption {
  const [first, last] = [legs[0]!, legs.at(-1)!]
  const walks = legs.filter(({ mode }) => mode === 'walk')
  const sum = (values: number[]) => values.reduce((total, value) => total + value, 0)
  const estimates = legs.flatMap(({ estimate }) => estimate ?? [])
  // Only legs with an estimate add to the fare, so walks and buses count as nothing. Walks and
  // buses have no range of times either, and their exact times stand in for it. For waiting, the
  // index after slice(1) points at the leg before: one that ends at 1000 and a next that starts at
  // 1120 make 120 seconds.
  return {
    riderId: asked.riderId,
    createdInterface: 'riderInterface',
    requestedStartLocation: buildPoint(...asked.from),
    requestedStartAddress: addressOf({ position: asked.from }),
    requestedEndLocation: buildPoint(...asked.to),
    requestedEndAddress: addressOf({ position: asked.to }),
    intentType: asked.arriveBy ? 'arriveBy' : 'leaveAt',
    scheduledStartTs: first.startTs,
    scheduledMinStartTs: first.startMinTs ?? first.startTs,
    scheduledMaxStartTs: first.startMaxTs ?? first.startTs,
    scheduledEndTs: last.endTs,
    scheduledMinEndTs: last.endMinTs ?? last.endTs,
    scheduledMaxEndTs: last.endMaxTs ?? last.endTs,
    fare: {
      amount: sum(estimates.map(({ fare }) => fare.total)),
      currency: agency.organization.currency,
    },
    fareRedemptions: estimates.flatMap(({ fareRedemptions = [] }) => fareRedemptions),
    riders: asked.riders ?? [...RiderSemantics.DEFAULT_RIDERS],
    accessibilityFeatures: asked.accessibilityFeatures ?? [],
    legs,
    isFeasible: true,
    waitingTimeSeconds: sum(
      legs.slice(1).map(({ startTs }, index) => Math.max(0, startTs - legs[index]!.endTs)),
    ),
    walkDistanceMeters: sum(walks.map(({ travelDistanceM }) => travelDistanceM)),
    walkTimeSeconds: sum(walks.map(({ duration }) => duration)),
  }
}

/** Ways to go on foot, by bus and by ride, and by several of them in turn. */
export function planJourneys(world: World, agency: Agency, asked: AskedJourney): JourneyOption[] {
  const { from, to, ts, arriveBy } = asked
  // Takes the first service that is up and serves both ends. If its vehicle turns out to be taken,
  // no other service is tried.
  const ride = (a: Position, b: Position) => {
    const service = agency.services.all.find(
      (each) =>
        !rulesOf(agency, each.id).isDown &&
        isServed(agency, each, { position: a }, { position: b }),
    )
    return service && ridePart(world, agency, service, asked, [a, b])
  }
  // Up to ten minutes are walked even where a ride exists; a longer way is walked only when no
  // service covers it.
  const walkOrRide = (a: Position, b: Position) => {
    const walk = walkPart(a, b)
    return walk.seconds <= longestWalk ? walk : (ride(a, b) ?? walk)
  }
  const time = arriveBy ? { untilTs: ts } : { fromTs: ts }

  const byBus = findBusWays(agency, from, to).flatMap((way) => {
    const { stops } = way.pattern
    const access = walkOrRide(from, stops[way.board]!.position)
    const egress = walkOrRide(stops[way.exit]!.position, to)
    // When the rider must be off the bus: to arrive by 50000 with 300 seconds still to walk, 50000
    // - 300 - 120 = 49580. For a trip of 600 seconds, buses are then looked for from 45380 on, an
    // hour before the latest useful departure.
    const latestTs = ts - egress.seconds - changeSeconds
    const bus = arriveBy
      ? busLeg(agency, way, { fromTs: latestTs - way.seconds - 3600, untilTs: latestTs })
      : busLeg(agency, way, { fromTs: ts + access.seconds + changeSeconds, untilTs: Infinity })
    // Also when leaving at a given time, the first part is timed back from the bus, so that the
    // rider waits at the start and not at the stop.
    const before = bus && access.leg({ untilTs: bus.startTs - changeSeconds })
    const after = bus && egress.leg({ fromTs: bus.endTs })
    return before && after ? [[before, bus, after]] : []
  })
  const whole = walkPart(from, to)
  // A walk can be fixed at any time, so its leg is never undefined.
  const onFoot = whole.seconds <= longestWholeWalk ? [whole.leg(time)!] : []
  const byRide = ride(from, to)?.leg(time)
  // Ways that are not possible are empty lists here and have to go before asOption, which needs a
  // first leg.
  return [...byBus, onFoot, byRide ? [byRide] : []]
    .filter((legs) => legs.length > 0)
    .map((legs) => asOption(agency, asked, legs))
}
