/** Keeps texts on the device across app starts. */
export type KeyValueStore = {
  read: (key: string) => Promise<string | null>
  write: (key: string, text: string) => Promise<void>
  remove: (key: string) => Promise<void>
}
