import * as accountRoutes from './accountRoutes'
import * as developerRoutes from './developerRoutes'
import * as mapRoutes from './mapRoutes'
import * as paymentRoutes from './paymentRoutes'
import * as planTripRoutes from './planTripRoutes'
import type { RouteDefinition } from './RouteDefinition'
import * as sharedModalRoutes from './sharedModalRoutes'
import * as signInRoutes from './signInRoutes'
import * as tripRoutes from './tripRoutes'

const exported = {
  ...accountRoutes,
  ...developerRoutes,
  ...mapRoutes,
  ...paymentRoutes,
  ...planTripRoutes,
  ...sharedModalRoutes,
  ...signInRoutes,
  ...tripRoutes,
}
type Exported = typeof exported

type Registry = {
  readonly [
    Key in keyof Exported as Exported[Key] extends RouteDefinition<infer Name> ? Name : never
  ]: Exported[Key]
}

/** Every route that these modules define, by its name. */
export const ScreenRoutes = Object.fromEntries(
  Object.values(exported).flatMap((value) => ('path' in value ? [[value.name, value]] : [])),
) as Registry

export type RouteName = keyof Registry
