import moment from 'moment-timezone/builds/moment-timezone-with-data-10-year-range'

/**
 * The date library, with the zone rules of five years back and five ahead: the whole history is ten
 * times as large. Import it from here only, or both sets of rules end up in the bundle.
 */
export { moment }
