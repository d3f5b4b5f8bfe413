import moment from 'moment-timezone/moment-timezone'

import { clock } from './clock'
import recentRules from './zones/recent.json'

/**
 * The date library, with the zone rules from five years back until 2037. Import it from here only, or
 * the library brings its own rules, which are ten times as large. Screens that show older times import
 * `zoneHistory` as well.
 */
moment.tz.load(recentRules)
// Its "now" and "today" are the same as everywhere.
Object.assign(moment, { now: clock.getNowMs })

export { moment }
