/** Keeps texts on the device across app starts. */
export type KeyValueStore = {
  read: (key: string) => Promise<string | null>
  write: (key: string, text: string) => Promise<void>
  remove: (key: string) => Promise<void>
  /** Tells when another window of the app has written a text; absent where there is only one. */
  watch?: (key: string, onChange: () => void) => void
}
