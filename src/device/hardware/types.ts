/** What device the app runs on; empty where it doesn't tell. */
export type Hardware = {
  /** As its owner has named it. */
  deviceName: string
  brand: string
  modelId: string
  modelName: string
  /** False for emulators and simulators. */
  isPhysical: boolean
  getUserAgent: () => Promise<string>
}
