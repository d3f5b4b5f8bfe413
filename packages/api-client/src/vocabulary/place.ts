import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** How precise a geocoded position is, from an exact address to an area. */
export const GeocodeLocationType = defineEnum(
  ['ROOFTOP', 'RANGE_INTERPOLATED', 'GEOMETRIC_CENTER', 'APPROXIMATE'],
  {
    Rooftop: 'ROOFTOP',
    RangeInterpolated: 'RANGE_INTERPOLATED',
    GeometricCenter: 'GEOMETRIC_CENTER',
    Approximate: 'APPROXIMATE',
  },
)
export type GeocodeLocationType = EnumValue<typeof GeocodeLocationType>

export const GoogleMapsError = defineEnum(['MultipleLocationsFound'])
export type GoogleMapsError = EnumValue<typeof GoogleMapsError>
