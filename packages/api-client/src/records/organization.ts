import type { Currency } from '@quillon/currency/Currency'

import type { StoredRecord } from './storedRecord'
import type { TimeRulesBehaviour } from '../vocabulary/bookingTime'
import type { DataRetentionAutoDeletionType } from '../vocabulary/dataRetention'
import type { UnitsOfDistance } from '../vocabulary/distance'
import type {
  OTPBasis,
  OrganizationDriverLoginType,
  ProductivityMetric,
} from '../vocabulary/organization'

export type Organization = StoredRecord & {
  name: string
  metadata: Record<string, unknown>
  /** @deprecated */
  products: ProductSettings
  paymentProviders: Record<string, unknown>[]
  payoutProviders: Record<string, unknown>[]
  faqUrl: string | null
  defaultLocale: string
  defaultCountry?: string
  defaultLanguage: string
  /** Offered to riders beside the default language. */
  additionalLanguages?: string[]
  /** @deprecated */
  morvaneSettings: ProductSettings
  /** Names of the features that are on. */
  featureFlags: string[]
  isVisibleToRiderApp: boolean
  isTestOnly: boolean
  unitsOfDistance: UnitsOfDistance
  /** Seconds from midnight. */
  startOfDayOffset: number
  currency: Currency
  timezone: string
  logoUrl: string | null
  termsUrl: string | null
  privacyPolicyUrl: string | null
  /** An outside system numbers the riders. */
  isExternalNumericRiderIdEnabled: boolean
  drivingSpeedMultiplier?: number
  isMaintenanceEnabled: boolean
  /** Each day, in seconds from midnight. */
  blackoutWindow: { startTs: number; endTs: number } | null
  otpBasis: OTPBasis
  callCenterConfig: { ivrWelcomeMessage?: string; ivrForwardingNumber?: string }
  organizationKey: string | null
  driversLoginField: OrganizationDriverLoginType | null
  incidentReportingUrl: string | null
  restrictedAreas?: Record<string, unknown>[] | null
  /** @deprecated */
  automaticOverrideLimitSeconds: number
  arrivedDistanceThresholdMeters?: number
  timeRulesBehaviour: TimeRulesBehaviour | null
  externalName?: string | null
  phoneNumber?: string | null
  multimodalSettings?: { fixedRouteAntiCannibalization: Record<string, unknown> | null } | null
  riderAutoDeleteConfig?: {
    autoDeletionType: DataRetentionAutoDeletionType
    autoDeletionDurationDays: number | null
  } | null
  productivityMetric?: ProductivityMetric
  /** Those that may open cases through the public API. */
  allowedExternalDomains?: string[] | null
}

type ProductSettings = {
  ondemand: {
    brand: { photoUrl: string; name: string; aboutUrl: string | null }
    enabled: boolean
    settings: { paymentsEnabled: boolean }
  }
}
