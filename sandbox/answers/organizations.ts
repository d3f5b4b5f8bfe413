import { feature, featureCollection } from '@turf/helpers'
import { union } from '@turf/union'
import { z } from 'zod'

import type { CustomLinkOutput } from '@quillon/api-client/client/customLinks'
import type { Organization } from '@quillon/api-client/records/organization'
import type { RiderAppSettings } from '@quillon/api-client/records/riderAppSettings'
import type { DisplayZone } from '@quillon/api-client/records/zone'
import { CreatedInterface } from '@quillon/api-client/vocabulary/createdInterface'
import { ForbiddenError } from '@quillon/error-types/accessErrors'
import type { MultiPolygon, Polygon } from '@quillon/geometry/geoJson'

import { answer } from '../core/answer'
import { listAnswer } from '../core/list'
import { flag, listOf } from '../core/query'
import type { Agency } from '../core/World'

/** A session reaches its own organisation only. */
function own(agency: Agency, id: string) {
  if (agency.organization.id !== id) throw new ForbiddenError()
  return agency
}

/** The areas with those that overlap or touch made one. */
function merge(areas: Polygon[]): Polygon[] {
  if (areas.length < 2) return areas
  const merged = union(featureCollection(areas.map((area) => feature(area))))
  const { type, coordinates } = merged!.geometry as Polygon | MultiPolygon
  return type === 'Polygon'
    ? [{ type, coordinates }]
    : coordinates.map((rings) => ({ type: 'Polygon', coordinates: rings }))
}

export const organizations = [
  answer('GET /organizations/:id', {
    reply: ({ agency, params }): Organization => own(agency, params.id).organization,
  }),

  answer('GET /organizations/:id/riderAppSettings', {
    reply: ({ agency, params }): RiderAppSettings => own(agency, params.id).riderAppSettings,
  }),

  listAnswer('GET /customLinks', {
    rows: ({ agency }): CustomLinkOutput[] => agency.customLinks.all,
  }),

  answer('GET /organizations/:id/displayZones', {
    query: {
      type: z.enum(CreatedInterface),
      riderId: z.uuid().optional(),
      shouldMerge: flag.default(true),
      zoneIds: listOf(z.uuid()).optional(),
      focusedZoneIds: listOf(z.uuid()).optional(),
    },
    reply({ agency, params, query }): DisplayZone[] {
      const areas = own(agency, params.id)
        .zones.where({ isVisibleToRiderApp: true })
        .filter(({ id }) => query.zoneIds?.includes(id) ?? true)
        .flatMap(({ area }) => area ?? [])
      const shown = query.shouldMerge ? merge(areas) : areas
      return shown.map((area, index) => ({ mergedZonesHash: `merged-${index}`, area }))
    },
  }),
]
