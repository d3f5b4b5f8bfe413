/** The address in a browser's address bar. Phones have none. */
export type PageAddress = {
  read: () => string | null
  /** Puts a path in its place, also in the history. */
  replace: (path: string) => void
  /** Loads the app anew, at home. */
  restart: () => void
}
