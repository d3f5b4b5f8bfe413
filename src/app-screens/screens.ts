/*
 * Every screen but home. Together they are one script, which browsers load after the start: what
 * several such scripts have in common would be loaded at the start again.
 */
export { AddressModalScreen } from '@/design-system/addresses/AddressModalScreen'
export { DateTimeModalScreen } from '@/design-system/date-time/DateTimeModalScreen'
export { WebviewScreen } from '@/design-system/headers/WebviewScreen'

export { EmailScreen } from './auth/code-request/EmailScreen'
export { PhoneNumberScreen } from './auth/code-request/PhoneNumberScreen'
export { AuthScreen } from './auth/start/AuthScreen'
export { VerifyStep } from './auth/verification/VerifyStep'
export { HostSelectScreen } from './dev/host-select/HostSelectScreen'
export { DeveloperMenuScreen } from './dev/menu/DeveloperMenuScreen'
export { ReviewerLoginScreen } from './dev/reviewer-login/ReviewerLoginScreen'
export { OnboardingScreen } from './onboarding/OnboardingScreen'
export { DiscountDetailsScreen } from './plan-trip/discount-details/DiscountDetailsScreen'
export { PlanTripDurationExplainerScreen } from './plan-trip/duration-explainer/PlanTripDurationExplainerScreen'
export { PlanTripStartScreen } from './plan-trip/start/PlanTripStartScreen'
export { PointOfInterestFavoriteScreen } from './poi/favorite/PointOfInterestFavoriteScreen'
export { PointOfInterestScreen } from './poi/place/PointOfInterestScreen'
export { PointOfInterestStationScreen } from './poi/station/PointOfInterestStationScreen'
export { PointOfInterestStopScreen } from './poi/stop/PointOfInterestStopScreen'
export { ProfileEditScreen } from './profile/ProfileEditScreen'
export { ProfileStep } from './profile/ProfileStep'
export { SelectOrganizationScreen } from './select-organization/SelectOrganizationScreen'
export { ShareLiveLocationScreen } from './share-live-location/ShareLiveLocationScreen'
export { TripHistoryReportPreviewScreen } from './trips/report/TripHistoryReportPreviewScreen'
export { TripHistoryReportScreen } from './trips/report/TripHistoryReportScreen'
