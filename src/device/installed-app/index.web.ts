import type { InstalledApp } from './types'

export const installedApp: InstalledApp = {
  applicationId: '',
  nativeVersion: '',
  nativeBuildVersion: '',
  osName: 'web',
  osVersion: '',
}
