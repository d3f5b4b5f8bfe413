import type { EnumValue } from '@quillon/schema/defineEnum'

import type { GlyphName } from '@/design-system/icons/GlyphIconWrapper'

/** What the camera shows: the rider, or an area of interest under one of two names. */
export const MapButtonMode = {
  CurrentLocation: 'currentLocation',
  ServiceArea: 'serviceArea',
  RouteArea: 'routeArea',
} as const
export type MapButtonMode = EnumValue<typeof MapButtonMode>

export const MapIcon = {
  Location: 'location-crosshairs',
  Map: 'map',
  Route: 'route',
} as const satisfies Record<string, GlyphName>

export const modeIcons: Readonly<Record<MapButtonMode, GlyphName>> = {
  currentLocation: MapIcon.Location,
  serviceArea: MapIcon.Map,
  routeArea: MapIcon.Route,
}
