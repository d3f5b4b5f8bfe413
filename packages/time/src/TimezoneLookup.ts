import lookUpZone from '@photostructure/tz-lookup'
import type { Point, Polygon } from 'geojson'

import { BadRequestError } from '@quillon/error-types/requestErrors'

/** The IANA time zone of a place. Its map of zones is large: import this module only where needed. */
export const TimezoneLookup = {
  getTimezone({ coordinates: [longitude = NaN, latitude = NaN] }: Point): string {
    try {
      return lookUpZone(latitude, longitude)
    } catch (error) {
      if (!(error instanceof Error && error.message.includes('invalid coordinates'))) throw error
      throw new BadRequestError(
        () => `The provided coordinates (longitude ${longitude}, latitude ${latitude}) are invalid`,
      )
    }
  },

  /** The zone at the first corner of an area. */
  getTimeZoneForArea(area: Polygon): string {
    const coordinates = area.coordinates[0]?.[0] ?? []
    return TimezoneLookup.getTimezone({ type: 'Point', coordinates })
  },
}
