type Room = {
  windowHeight: number
  /** Of the window: where the sheet rests if what it holds has room there. */
  shares: readonly [number, number]
  /** Above the sheet, for the buttons over the map. */
  keptFree: number
  head: number
  footer: number
  /** Of the content, what the rider must see at once. */
  least: number
  /** Taken by the phone's keyboard, over which the sheet goes up to its highest place. */
  keyboard?: number
}

/**
 * How high a sheet rests. On a low window, or with large texts, heading and footer would leave nothing of
 * the content: they scroll with it then.
 */
export function fitSheet({
  windowHeight,
  shares,
  keptFree,
  head,
  footer,
  least,
  keyboard = 0,
}: Room) {
  const highest = windowHeight - keptFree
  const needed = head + least + footer
  const [low, high] = shares.map((share) => share * windowHeight) as [number, number]
  const rest = Math.round(needed > highest ? highest : Math.max(low, needed))
  const pulledUp = Math.round(Math.min(high, highest))
  return {
    isTight: needed > highest - keyboard,
    heights: pulledUp > rest ? [rest, pulledUp] : [rest],
  }
}
