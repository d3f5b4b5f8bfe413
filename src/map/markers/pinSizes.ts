/**
 * Measures of both variants of `SelectionPin`, for its box and its shape alike.
 */
export const PIN_ICON_WIDTH = 48
export const PIN_ICON_HEIGHT = 57
export const SMALL_PIN_ICON_WIDTH = 34
export const SMALL_PIN_ICON_HEIGHT = 40
