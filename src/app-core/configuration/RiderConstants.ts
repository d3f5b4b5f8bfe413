import { showAlert } from '@/device/alert'
import type { InstalledApp } from '@/device/installed-app/types'

import { AuthType, type AppConstants, type EditionConfiguration } from './types'

const requiredKeys = [
  'APP_NAME',
  'MOBILE_APP_ID',
  'API_HOST',
  'SHOW_ALL_ORGANIZATIONS',
  'AUTH_TYPE',
  'SSO_PROVIDER_NAME',
  'SSO_DOMAIN',
  'TRACK_MIXPANEL_EVENTS',
  'APP_STORE_TITLE',
  'PRIVACY_POLICY',
  'BUILD_ENVIRONMENT',
  'IS_E2E_TEST',
  'eas',
] as const satisfies readonly (keyof EditionConfiguration)[]

const singleSignOnKeys: readonly string[] = ['SSO_PROVIDER_NAME', 'SSO_DOMAIN']

type Extras = Partial<EditionConfiguration>

type PlatformConstants = {
  appVersion: string
  installedApp: InstalledApp
  /** The `extra` of the running over-the-air update's configuration, else of the packed one. */
  extras?: Extras
}

/** The page that serves the browser build may set this, so that one build serves any edition. */
export type ConstantsGlobal = { __RIDER_APP_CONSTANTS__?: Extras }

export class RiderConstants {
  private readonly constants: AppConstants

  constructor(
    private readonly globalObject: ConstantsGlobal,
    private readonly platform: PlatformConstants,
  ) {
    const { applicationId, nativeVersion, nativeBuildVersion } = platform.installedApp
    this.constants = {
      APP_VERSION: platform.appVersion,
      APP_ID: applicationId,
      NATIVE_APP_VERSION: nativeVersion,
      NATIVE_BUILD_VERSION: nativeBuildVersion,
      ...(this.validateAndParseExtras() as EditionConfiguration),
    }
  }

  get getConstants(): Readonly<AppConstants> {
    return this.constants
  }

  /** Finds the edition's configuration and tells once which required keys it lacks. */
  validateAndParseExtras(): Extras {
    const extras = this.globalObject.__RIDER_APP_CONSTANTS__ ?? this.platform.extras ?? {}
    const needsSingleSignOn = extras.AUTH_TYPE !== AuthType.STANDARD
    const missing = requiredKeys.filter(
      (key) => !(key in extras) && (needsSingleSignOn || !singleSignOnKeys.includes(key)),
    )
    if (missing.length > 0) {
      showAlert(
        `App is not correctly configured. "${missing.join(',')}" keys are missing from configuration`,
      )
    }
    return extras
  }
}
