import PlatformConstants from 'expo-constants'

import { installedApp } from '@/device/installed-app'

import { RiderConstants, type ConstantsGlobal } from './RiderConstants'
import { BuildEnvironment } from './types'
import { version } from '../../../package.json'

/** The edition's build configuration and what the platform reports about the installed app. */
export const Constants = new RiderConstants(globalThis as ConstantsGlobal, {
  appVersion: version,
  installedApp,
  extras: PlatformConstants.expoConfig?.extra,
}).getConstants

export const IS_TESTING_ENVIRONMENT =
  Constants.BUILD_ENVIRONMENT === BuildEnvironment.TESTING || Constants.IS_E2E_TEST === true

export const IS_DEVELOPMENT = false
