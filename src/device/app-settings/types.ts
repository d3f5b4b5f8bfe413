/** The app's own page in the device's settings. */
export type AppSettings = {
  canOpen: boolean
  open: () => Promise<void>
}
