/** How much larger than usual the reader has asked texts to be. */
export type UseFontScale = () => number

/**
 * How much text styles have to grow by themselves. Phones enlarge texts on their own, browsers only
 * those that are measured in the page's own unit.
 */
export type TextEnlargement = number
