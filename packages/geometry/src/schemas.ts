import { z } from 'zod'

import { GeometryType } from './geoJson'

export const geoJsonCoordinateSchema = z.tuple([
  z.number().describe('Longitude'),
  z.number().describe('Latitude'),
])

export const pointSchema = z.object({
  type: z.literal(GeometryType.Point),
  coordinates: geoJsonCoordinateSchema,
})

export const polygonSchema = z.object({
  type: z.literal(GeometryType.Polygon),
  coordinates: z.array(z.array(geoJsonCoordinateSchema)),
})
