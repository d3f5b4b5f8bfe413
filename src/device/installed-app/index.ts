import * as Application from 'expo-application'
import { Platform } from 'react-native'

import type { InstalledApp } from './types'

export const installedApp: InstalledApp = {
  applicationId: Application.applicationId ?? '',
  nativeVersion: Application.nativeApplicationVersion ?? '',
  nativeBuildVersion: Application.nativeBuildVersion ?? '',
  osName: Platform.OS,
  osVersion: String(Platform.Version ?? ''),
}
