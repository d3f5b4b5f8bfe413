export { openBookedTrip } from './booking/openBookedTrip'
