/* What a service starts with, unless its organisation sets other limits. */

export const DEFAULT_MIN_ADVANCE_BOOKING_SECONDS = 0

/** Seconds from midnight. */
export const DEFAULT_MIN_ADVANCE_BOOKING_TIME_OF_DAY = 0

export const DEFAULT_MAX_ADVANCE_BOOKING_DAYS = 7
export const DEFAULT_MAX_ADVANCE_BOOKING_SECONDS = DEFAULT_MAX_ADVANCE_BOOKING_DAYS * 24 * 60 * 60

export const DEFAULT_DETOUR_FLEXIBILITY_SECONDS = 15 * 60

/** How far a request's time constraints may be overridden, in seconds. */
export const DEFAULT_MAX_CONSTRAINT_OVERRIDE = 60 * 60
