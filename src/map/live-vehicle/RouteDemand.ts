import type { RequestVehicleLocation } from '@quillon/api-client/client/requests'
import type { LineString } from '@quillon/geometry/geoJson'

import { AnalyticsHelper } from '@/app-core/analytics/AnalyticsHelper'
import { EventName } from '@/app-core/analytics/EventName'

import { VEHICLE_ROUTE_UPDATE_INTERVAL_MS } from './vehicleDisplay'
import { findDeviation } from './vehicleRoute'

/** How often in a row a vehicle that is off its route is asked for the new one before that is due. */
const MAX_DRIVER_DEVIATION_FETCH_RETRY = 3

type Look = {
  /** Milliseconds since the first look. */
  timeRunning: number
  requestId: string
  vehicle: RequestVehicleLocation
  routeAhead: LineString | null | undefined
}

/** Says when the vehicle's route is to be asked for: it is much longer than the vehicle's place. */
export class RouteDemand {
  private deviations = 0

  see({ timeRunning, requestId, vehicle: { location }, routeAhead }: Look) {
    const deviation = findDeviation(routeAhead, location)
    this.deviations = deviation ? this.deviations + 1 : 0
    if (deviation) {
      AnalyticsHelper.track(EventName.DriverDeviatedFromRoute, {
        requestId,
        distance: deviation.distance,
        vehicleLocation: JSON.stringify(location?.coordinates),
        nearestPoint: JSON.stringify(deviation.closestPoint.coordinates),
      })
    }
    const hasDeviated = deviation !== undefined
    const isDue =
      timeRunning % VEHICLE_ROUTE_UPDATE_INTERVAL_MS === 0 ||
      (hasDeviated && this.deviations <= MAX_DRIVER_DEVIATION_FETCH_RETRY)
    return { hasDeviated, isDue }
  }

  reset() {
    this.deviations = 0
  }
}
