/** The browser's own back and forward buttons. A phone's back button asks the router instead. */
export type HistoryButtons = {
  /** Whether one of them is opening a screen just now. */
  arePressed: () => boolean
  /** Keeps them from leaving the page with this path, until the returned function is called. */
  hold: (path: string) => () => void
}
