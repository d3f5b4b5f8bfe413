import type { EstimateOutput } from '@quillon/api-client/records/estimate'
import type { Vehicle } from '@quillon/api-client/records/vehicle'
import type { RequestStatus } from '@quillon/domain-logic/request'
import { TERMINAL_STATUSES } from '@quillon/domain-logic/requestStatusGroups'
import type { Position } from '@quillon/geometry/geoJson'

import type { DispatchRules } from './dispatchRules'
import type { Agency, World } from '../core/World'
import { findRoute, placeOnRoute, places, toPosition, type Route } from '../town'

/** What a vehicle does for one trip. */
export type Drive = {
  vehicle: Vehicle
  /** Another trip has it at that time, or it can't be there so soon: the trip can't take place. */
  isTaken: boolean
  toPickup: Route
  toDropoff: Route
  /** When it is at the pickup, leaves again and is at the drop-off. */
  pickupTs: number
  boardedTs: number
  dropoffTs: number
}

/** An offer with the drive that it stands for. It has the estimate's id. */
export type Ride = Drive & {
  id: string
  estimate: EstimateOutput
  /** Once it is booked: what the search for a vehicle comes to, and when. */
  search?: { outcome: DispatchRules['match']; ts: number }
  /** How many steps of its course the booked ride has behind it. */
  stepsDone?: number
}

const noticeSeconds = 60

/** Vehicles wait at the stations. */
const stands = places.filter(({ kind }) => kind === 'transit').map(({ point }) => toPosition(point))

export const hasEnded = (status: RequestStatus) => TERMINAL_STATUSES.includes(status)

type Trip = {
  from: Position
  to: Position
  /** As soon as possible, when neither is given. */
  pickupTs?: number
  dropoffTs?: number
  /** Before that the rider isn't at the pickup. */
  earliestTs?: number
  boardingSeconds: number
}

/** Plans the drive of a free vehicle, or of a taken one if there is no other. */
export function planDrive(world: World, agency: Agency, trip: Trip): Drive | undefined {
  const nowTs = world.clock.now()
  const toDropoff = findRoute(trip.from, trip.to)
  const booked = agency.requests.all.flatMap(({ estimateId, status }) => {
    const ride = hasEnded(status) ? undefined : agency.rides.find(estimateId)
    return ride ? [ride] : []
  })

  let taken: Drive | undefined
  for (const [index, vehicle] of agency.vehicles.all.entries()) {
    const toPickup = findRoute(stands[index % stands.length]!, trip.from)
    const soonest = Math.max(nowTs + noticeSeconds + toPickup.duration, trip.earliestTs ?? 0)
    const latest = trip.dropoffTs && trip.dropoffTs - toDropoff.duration - trip.boardingSeconds
    const pickupTs = trip.pickupTs ?? latest ?? soonest
    const boardedTs = pickupTs + trip.boardingSeconds
    const dropoffTs = boardedTs + toDropoff.duration
    const drive = { vehicle, isTaken: false, toPickup, toDropoff, pickupTs, boardedTs, dropoffTs }
    const isInTime = latest === undefined || latest >= soonest
    if (isInTime && !booked.some((other) => other.vehicle === vehicle && overlap(other, drive))) {
      return drive
    }
    taken ??= { ...drive, isTaken: true }
  }
  return taken
}

const startOf = ({ pickupTs, toPickup }: Drive) => pickupTs - toPickup.duration
const overlap = (a: Drive, b: Drive) => startOf(a) < b.dropoffTs && startOf(b) < a.dropoffTs

/** The same drive, so many seconds later. */
export const delayDrive = <D extends Drive>(drive: D, seconds: number): D => ({
  ...drive,
  pickupTs: drive.pickupTs + seconds,
  boardedTs: drive.boardedTs + seconds,
  dropoffTs: drive.dropoffTs + seconds,
})

/** Where the vehicle is, and its compass bearing. */
export const findVehicle = (drive: Drive, nowTs: number) =>
  nowTs < drive.boardedTs
    ? placeOnRoute(drive.toPickup, nowTs - drive.pickupTs + drive.toPickup.duration)
    : placeOnRoute(drive.toDropoff, nowTs - drive.boardedTs)
