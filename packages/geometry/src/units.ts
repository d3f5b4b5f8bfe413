/* Lengths in metres, the system's unit of distance. */
export const METER = 1
export const KILOMETER = 1000
export const MILE = 1609.344

/** The reference system of every geometry value: WGS 84, in degrees. */
export const GEOMETRY_SRID = 4326
