/* Patterns of the date library. */
export const dateFormat = 'YYYY-MM-DD'
export const timeFormat = 'HH:mm'
