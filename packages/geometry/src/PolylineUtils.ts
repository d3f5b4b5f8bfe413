import polyline from '@mapbox/polyline'

import { buildLineString, type LineString, type Position } from './geoJson'

/** Encoded polylines put the latitude first. The platform's keep 5 decimal places. */
export const PolylineUtils = {
  encodeLineString: ({ coordinates }: LineString, precision?: number): string =>
    polyline.encode(
      coordinates.map(([longitude, latitude]) => [latitude, longitude]),
      precision,
    ),

  decodePolyline: (text: string, precision?: number): LineString =>
    buildLineString(
      polyline
        .decode(text, precision)
        .map(([latitude, longitude]): Position => [longitude, latitude]),
    ),
}
