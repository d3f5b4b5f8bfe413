import type { MobileAppSplashScreenImage } from '../vocabulary/mobileApp'

/** What an edition of the app learns about itself before anyone signs in. */
export type GlobalMobileApp = {
  id: string
  createdAt?: number
  name?: string
  deepLinkUrl?: string | null
  terms: { termsOfUseUrl: string; privacyPolicyUrl: string }
  linkedOrganizations: LinkedOrganization[]
  androidBundleId?: string
  iosBundleId?: string
  clientId?: string
  firebaseIdentifiers?: { android: string; ios: string } | null
  appStoreTitle?: string | null
  ssoConfig?: { domain: string; providerName: string } | null
  theme?: {
    backgroundColor?: string
    splashScreenColor?: string
    splashScreenImage?: MobileAppSplashScreenImage
    config?: string
  } | null
  deepLinkDomain?: string | null
  easProjectId?: string | null
  locales?: string[] | null
  urlScheme?: string | null
}

/** An organisation that the app serves, with the host on which it lives. */
export type LinkedOrganization = {
  id: string
  name: string
  termsOfUseUrl: string
  privacyPolicyUrl: string
  apiHost: string
  enableCallForVerificationCode?: boolean
  enableEmailAuthentication?: boolean
  preventNewSignups: boolean
  logoUrl?: string | null
  phoneNumber?: string | null
  /** For entering phone numbers. */
  defaultCountry?: string | null
  featureFlags?: string[]
}

/** The same, as the organisations' own hosts answer it. */
export type PublicMobileApp = Omit<
  GlobalMobileApp,
  'createdAt' | 'name' | 'linkedOrganizations'
> & {
  createdAt: number
  name: string
  linkedOrganizations: Omit<LinkedOrganization, 'apiHost'>[]
}
