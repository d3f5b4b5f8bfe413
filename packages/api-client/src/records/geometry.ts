/** Longitude first, in degrees. */
export type Position = [longitude: number, latitude: number]

export type Point = { type: 'Point'; coordinates: Position }

export type LineString = { type: 'LineString'; coordinates: Position[] }

/** The first ring is the outer boundary, the others are holes. */
export type Polygon = { type: 'Polygon'; coordinates: Position[][] }
