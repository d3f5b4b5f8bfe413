/** Complete records for the sandbox's world, of which a test names only what it needs. */
export { addAnnouncement } from '../../sandbox/worlds/builders/announcement'
export { addCustomField } from '../../sandbox/worlds/builders/customField'
export { addJourney } from '../../sandbox/worlds/builders/journey'
export { addRide } from '../../sandbox/worlds/builders/ride'
export { addZone } from '../../sandbox/worlds/builders/service'
export { addStop } from '../../sandbox/worlds/builders/stop'

/** Of the buses, some of which are on their way at any time. */
export { getTrips } from '../../sandbox/transit/trips'
