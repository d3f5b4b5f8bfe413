/*
 * Vocabularies for mobile app releases, their list views and splash screens. The release states
 * follow those of the App Store and Google Play, and the two lists share no value, so code that
 * handles both platforms has to map them separately.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const IosReleaseStatus = defineEnum([
  'accepted',
  'developerRemovedFromSale',
  'developerRejected',
  'inReview',
  'invalidBinary',
  'metadataRejected',
  'pendingAppleRelease',
  'pendingContract',
  'pendingDeveloperRelease',
  'prepareForSubmission',
  'preorderReadyForSale',
  'processingForAppStore',
  'readyForReview',
  'readyForSale',
  'rejected',
  'removedFromSale',
  'waitingForExportCompliance',
  'waitingForReview',
  'replacedWithNewVersion',
])
export type IosReleaseStatus = EnumValue<typeof IosReleaseStatus>

export const AndroidReleaseStatus = defineEnum([
  'completed',
  'draft',
  'halted',
  'inProgress',
  'statusUnspecified',
])
export type AndroidReleaseStatus = EnumValue<typeof AndroidReleaseStatus>

/**
 * These values begin with a capital, unlike the others here, and string comparison is
 * case-sensitive: `all` would not match `All`.
 */
export const MobileAppListViews = defineEnum(['All', 'ActionNeeded'])
export type MobileAppListViews = EnumValue<typeof MobileAppListViews>

export const MobileAppSplashScreenImage = defineEnum(['appIcon', 'loginLogo'])
export type MobileAppSplashScreenImage = EnumValue<typeof MobileAppSplashScreenImage>
