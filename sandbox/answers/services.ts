/*
 * Lists an agency's services, zones and stops, and answers single stops and vehicles by id. Zones
 * are found through their services, and stops through their zones, so a filter on services narrows
 * both of the other lists. Stops get their picture from the request's origin on the way out.
 */
import { z } from 'zod'

import type { Stop } from '@quillon/api-client/records/stop'
import type { Vehicle } from '@quillon/api-client/records/vehicle'
import { ServiceStatus, ServiceType } from '@quillon/api-client/vocabulary/service'

import { answer } from '../core/answer'
import { listAnswer } from '../core/list'
import { flag, listOf, number } from '../core/query'
import { withPicture } from '../core/withPicture'
import type { Agency } from '../core/World'

const type = z.enum(ServiceType).optional()
const status = z.enum(ServiceStatus).optional()

/** Filters by the service to which a zone or stop belongs. */
const ofService = {
  serviceType: listOf(z.enum(ServiceType)).optional(),
  serviceStatus: status,
  serviceId: z.uuid().optional(),
  serviceIds: listOf(z.uuid()).optional(),
  isVisibleToRiderApp: flag.optional(),
}
type OfService = z.output<z.ZodObject<typeof ofService>>

/**
 * Works in two steps: the ids of the services that fit, then the zones that name one of those ids.
 * Without serviceIds this step lets every service through, whereas an empty array would let none
 * through and so yield no zones.
 */
function zonesOf(agency: Agency, query: OfService) {
  const services = agency.services
    .where({ status: query.serviceStatus, id: query.serviceId })
    .filter(({ id }) => query.serviceIds?.includes(id) ?? true)
    .map(({ id }) => id)
  return agency.zones
    .where({ isVisibleToRiderApp: query.isVisibleToRiderApp })
    .filter(({ serviceId }) => services.includes(serviceId))
}

/** What the organisation runs: services, where they go and with what. */
export const services = [
  listAnswer('GET /services', {
    filters: { type, status },
    rows: ({ agency, query }) => agency.services.where({ type: query.type, status: query.status }),
  }),

  listAnswer('GET /zones', {
    filters: ofService,
    rows: ({ agency, query }) => zonesOf(agency, query),
  }),

  listAnswer('GET /stops', {
    maxLimit: 500,
    filters: {
      ...ofService,
      /** The region that the map shows: its centre and its whole height and width. */
      searchAreaLatitude: number.optional(),
      searchAreaLongitude: number.optional(),
      searchAreaLatitudeDelta: number.optional(),
      searchAreaLongitudeDelta: number.optional(),
      minImportance: number.optional(),
      maxImportance: number.optional(),
      hideGroupRestrictedStops: flag.optional(),
      search: z.string().optional(),
    },
    rows({ agency, origin, query }): Stop[] {
      // The flag is about the stops in this query, which are filtered by it below, so it is taken
      // out before the zones are looked up.
      const zones = zonesOf(agency, { ...query, isVisibleToRiderApp: undefined })
      // The span is the whole width, so half of it counts on each side: with middle 45.5 and span
      // 0.2, 45.45 is near and 45.65 is not. Without a middle every value is near, and so it is
      // with a middle but no span.
      const isNear = (value: number, middle: number | undefined, span = Infinity) =>
        middle === undefined || Math.abs(value - middle) <= span / 2
      // A stop needs at least one of the zones found, so one without zones is not listed. A stop
      // that has no importance counts as 0 and drops out as soon as minImportance is above 0.
      return agency.stops
        .where({ isVisibleToRiderApp: query.isVisibleToRiderApp })
        .filter(({ zoneIds, location, importance = 0, name, code }) => {
          // GeoJSON puts the longitude first.
          const [longitude, latitude] = location.coordinates
          return (
            zones.some(({ id }) => zoneIds.includes(id)) &&
            isNear(latitude, query.searchAreaLatitude, query.searchAreaLatitudeDelta) &&
            isNear(longitude, query.searchAreaLongitude, query.searchAreaLongitudeDelta) &&
            importance >= (query.minImportance ?? 0) &&
            importance <= (query.maxImportance ?? Infinity) &&
            `${name} ${code}`.toLowerCase().includes(query.search?.toLowerCase() ?? '')
          )
        })
        .map((stop) => withPicture(stop, origin))
    },
  }),

  answer('GET /stops/:id', {
    reply: ({ agency, origin, params }): Stop => withPicture(agency.stops.get(params.id), origin),
  }),

  answer('GET /vehicles/:id', {
    reply: ({ agency, params }): Vehicle => agency.vehicles.get(params.id),
  }),
]
