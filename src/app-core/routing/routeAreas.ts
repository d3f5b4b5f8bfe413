/**
 * What the routes belong to, by the first part of their path. It decides who may open a screen, how
 * it lies over others and how it closes.
 */
const areas = {
  '(map)': 'map',
  'select-organization': 'signIn',
  auth: 'signIn',
  dev: 'developer',
  modals: 'modals',
  payments: 'payments',
  menu: 'account',
  trips: 'account',
  settings: 'account',
  announcements: 'account',
  onboarding: 'account',
} as const

export type RouteArea = (typeof areas)[keyof typeof areas]
export type RoutePath = `/${keyof typeof areas}` | `/${keyof typeof areas}/${string}`

/** The area of a path, or of a route's name as the router gives it. */
export function findRouteArea(path: string): RouteArea | undefined {
  const first = path.replace(/^\//, '').split('/')[0]
  return Object.entries(areas).find(([part]) => part === first)?.[1]
}
