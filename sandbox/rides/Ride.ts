import type { EstimateOutput } from '@quillon/api-client/records/estimate'
import type { Vehicle } from '@quillon/api-client/records/vehicle'
import type { Position } from '@quillon/geometry/geoJson'

import type { Agency, World } from '../core/World'
import { findRoute, placeOnRoute, places, toPosition, type Route } from '../town'

/** What a vehicle does for one trip. */
type Drive = {
  vehicle: Vehicle
  toPickup: Route
  toDropoff: Route
  /** When it is at the pickup, leaves again and is at the drop-off. */
  pickupTs: number
  boardedTs: number
  dropoffTs: number
}

/** An offer with the drive that it stands for. It has the estimate's id. */
export type Ride = Drive & { id: string; estimate: EstimateOutput }

const boardingSeconds = 60
const noticeSeconds = 60

/** Vehicles wait at the stations. */
const stands = places.filter(({ kind }) => kind === 'transit').map(({ point }) => toPosition(point))

/** Plans the drive of a free vehicle that sets off at once, or is there at `pickupTs`. */
export function planDrive(
  world: World,
  agency: Agency,
  { from, to, pickupTs }: { from: Position; to: Position; pickupTs?: number },
): Drive | undefined {
  const nowTs = world.clock.now()
  const busy = agency.requests.all
    .filter(({ scheduledDropoffTs }) => Number(scheduledDropoffTs) > nowTs)
    .map(({ vehicleId }) => vehicleId)
  const vehicles = agency.vehicles.all
  const vehicle = vehicles.find(({ id }) => !busy.includes(id))
  if (!vehicle) return undefined

  const toPickup = findRoute(stands[vehicles.indexOf(vehicle) % stands.length]!, from)
  const toDropoff = findRoute(from, to)
  const arrivalTs = pickupTs ?? nowTs + noticeSeconds + toPickup.duration
  const boardedTs = arrivalTs + boardingSeconds
  const dropoffTs = boardedTs + toDropoff.duration
  return { vehicle, toPickup, toDropoff, pickupTs: arrivalTs, boardedTs, dropoffTs }
}

/** Where the vehicle is, and its compass bearing. */
export const findVehicle = (drive: Drive, nowTs: number) =>
  nowTs < drive.boardedTs
    ? placeOnRoute(drive.toPickup, nowTs - drive.pickupTs + drive.toPickup.duration)
    : placeOnRoute(drive.toDropoff, nowTs - drive.boardedTs)
