import type { EventName } from './EventName'
import { Mixpanel } from './Mixpanel'
import type { Properties } from './superProperties'

/** The one way in which screens and stores tell what riders do. */
export const AnalyticsHelper = {
  track: (name: EventName, properties: Properties = {}) => Mixpanel.track(name, properties),
}
