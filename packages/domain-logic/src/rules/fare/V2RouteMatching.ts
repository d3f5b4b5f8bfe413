import type { ZoneRoute } from '../../fareRuleFields'

export const V2RouteMatching = {
  /** Nothing stands for any zone. */
  normalizeZoneIds(zoneIds?: string | string[]): string[] | undefined {
    return typeof zoneIds === 'string' ? [zoneIds] : zoneIds
  },

  /** A route with an open end matches in its own direction only, even when it is bidirectional. */
  routeMatches(
    route: ZoneRoute,
    pickupZoneId: string,
    dropoffZoneId: string,
    allBidirectional = false,
  ): boolean {
    const from = V2RouteMatching.normalizeZoneIds(route.from)
    const to = V2RouteMatching.normalizeZoneIds(route.to)
    const leads = (start: string, end: string) =>
      (from?.includes(start) ?? true) && (to?.includes(end) ?? true)

    if (leads(pickupZoneId, dropoffZoneId)) return true
    const isReversible = (allBidirectional || route.bidirectional) && from && to
    return Boolean(isReversible) && leads(dropoffZoneId, pickupZoneId)
  },
}
