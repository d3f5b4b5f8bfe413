/* What servers accept. The clients check none of it. */

/** Rows of one page, on export lists and a few administrative lists. */
export const API_QUERY_MAX_ROW_LIMIT = 20000

/** Rows that such a list may skip. */
export const API_QUERY_MAX_ROW_OFFSET = 50000

/** Slots of one driver. */
export const MAX_DRIVER_SLOT_LIMIT = 100

/** In bytes. */
export const MEGABYTE = 1000000
