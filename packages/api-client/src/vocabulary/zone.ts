/** The older body that creates a zone carries the polygon itself. */
export function isZonePostBodyDeprecated<Body extends object>(
  body: Body,
): body is Body & { area: unknown } {
  return 'area' in body
}

/** The current body names an area that is stored on its own. */
export function isZonePostBody<Body extends object>(
  body: Body,
): body is Body & { zoneAreaId: unknown } {
  return 'zoneAreaId' in body
}
