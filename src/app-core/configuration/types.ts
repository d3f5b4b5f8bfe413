import type { EnumValue } from '@quillon/schema/defineEnum'

export const AuthType = { STANDARD: 'standard', SSO: 'sso' } as const
export type AuthType = EnumValue<typeof AuthType>

export const BuildEnvironment = {
  STAGING: 'staging',
  PRODUCTION: 'production',
  TESTING: 'testing',
} as const
export type BuildEnvironment = EnumValue<typeof BuildEnvironment>

/** The build configuration of an edition. A key that is missing reads as absent. */
export type EditionConfiguration = {
  APP_NAME: string
  MOBILE_APP_ID: string
  API_HOST: string
  SHOW_ALL_ORGANIZATIONS: boolean
  AUTH_TYPE: AuthType
  SSO_PROVIDER_NAME?: string
  SSO_DOMAIN?: string
  TRACK_MIXPANEL_EVENTS: boolean
  APP_STORE_TITLE: string
  PRIVACY_POLICY: string
  BUILD_ENVIRONMENT: BuildEnvironment
  IS_E2E_TEST: boolean
  /** The project at the build and update service. */
  eas: { projectId: string }

  /** As the agency counts; the platform goes by the version of the code. */
  EDITION_VERSION?: string
  /** Stands after the year of the copyright line. */
  COPYRIGHT_HOLDER?: string
  /** An https address without a path: links of the older form lie under it. */
  LEGACY_LINK_BASE?: string
  /** An https address of the app's own without a path: the card processor's pages lead back to it. */
  WEB_HOST?: string
  /**
   * The card processor's script host and its web site, both without a path at the end, and how the
   * phone's own wallet knows the app.
   */
  CARD_PROCESSOR_SCRIPT_HOST?: string
  CARD_PROCESSOR_SITE?: string
  WALLET_MERCHANT_ID?: string
  /** Web domains of the firms that carry some rides: a ride's outside page tells whose it is. */
  LYFT_DOMAIN?: string
  UBER_DOMAIN?: string
  /** Address of the store that the Android app is updated from. */
  STORE_HOST?: string
  /** Address at which the iOS app's store tells an app's page. */
  STORE_LOOKUP_ADDRESS?: string
  /** Endings of the host names, each from its leading ".", that may be sent a rider's token. */
  TRUSTED_HOST_SUFFIXES?: string[]
  /** Offered by the developers' host screen. */
  PLATFORM_HOSTS?: string[]
  /** Address of the project at the crash-report service; without one reports stay on the device. */
  CRASH_REPORT_ADDRESS?: string
  /** Application identifiers whose reports count as "development". */
  DEVELOPMENT_MOBILE_APP_IDS?: string[]
  /** Address of the analytics service and the project's token there; without them it hears nothing. */
  ANALYTICS_ENDPOINT?: string
  ANALYTICS_TOKEN?: string
  /** Riders with an e-mail address of this domain count as staff there. */
  STAFF_EMAIL_DOMAIN?: string

  /** The maker's own pages, where an edition or organisation names none. */
  TAVRO_TERMS_OF_USE?: string
  TAVRO_PRIVACY_POLICY?: string
  /** The bot check: its key, its script, and the address that the key is registered for. */
  RECAPTCHA_SITE_KEY?: string
  RECAPTCHA_SCRIPT?: string
  RECAPTCHA_BASE_URL?: string
  /** The web form where one agency takes its riders' comments; without it the menu has no such entry. */
  COMMENTS_FORM?: string
  /** The pictures of the built-in rider guide, one for each of its six pages. */
  GUIDE_PICTURES?: string[]
  /** The style that the browser's map is drawn in; phones draw their maker's map. */
  MAP_STYLE_URL?: string
}

export type AppConstants = EditionConfiguration & {
  APP_VERSION: string
  APP_ID: string
  NATIVE_APP_VERSION: string
  NATIVE_BUILD_VERSION: string
}
