import { RequestStatus } from '@quillon/domain-logic/request'
import { Time } from '@quillon/time/Time'
import { MINUTE } from '@quillon/time/units'

/** Between two looks at where the vehicle is. Its marker glides for as long, so that it never stands. */
export const VEHICLE_LOCATION_UPDATE_INTERVAL_MS = 5000
export const VEHICLE_ROUTE_UPDATE_INTERVAL_MS = 30_000
/** Minutes before the pickup at which the vehicle appears. */
export const VEHICLE_DISPLAY_THRESHOLD_MINUTES = 20

export const VEHICLE_ENROUTE_TO_PICKUP_STATUS: readonly RequestStatus[] = [
  RequestStatus.Accepted,
  RequestStatus.Arriving,
]

/** In which the vehicle can be shown. */
export const REQUEST_STATUS_TO_SHOW_VL: readonly RequestStatus[] = [
  ...VEHICLE_ENROUTE_TO_PICKUP_STATUS,
  RequestStatus.InProgress,
]

/** In which there is, or soon will be, a vehicle to wait for. */
export const REQUEST_STATUS_TO_POLL: readonly RequestStatus[] = [
  ...REQUEST_STATUS_TO_SHOW_VL,
  RequestStatus.Processing,
]

type Ts = number | null | undefined

export const isPickupWithinDisplayThreshold = (pickupTs: Ts): boolean =>
  typeof pickupTs === 'number' &&
  pickupTs <= Time.getNowTs() + VEHICLE_DISPLAY_THRESHOLD_MINUTES * MINUTE

/** A ride that nobody has planned a pickup for has no vehicle of its own. */
export const shouldBeShowingVL = (status: RequestStatus | undefined, pickupTs: Ts): boolean =>
  status === RequestStatus.InProgress
    ? typeof pickupTs === 'number'
    : Boolean(status && REQUEST_STATUS_TO_SHOW_VL.includes(status)) &&
      isPickupWithinDisplayThreshold(pickupTs)
