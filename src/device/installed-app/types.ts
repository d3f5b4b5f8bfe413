/** What the platform reports about the installed application; empty when it doesn't. */
export type InstalledApp = {
  applicationId: string
  nativeVersion: string
  nativeBuildVersion: string
  osName: string
  osVersion: string
}
