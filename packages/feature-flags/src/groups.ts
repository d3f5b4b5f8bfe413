/*
 * Sorts feature flags into groups and answers questions about them. Three private lists are merged
 * into one set of restricted flags, which isRestrictedFeatureFlag consults. Together with the
 * flags due for removal, that set forms the entitlement exclusions. Public flags are a separate,
 * explicit list used to filter what may be told to anyone.
 */
import type { FeatureFlag } from './FeatureFlag'

/**
 * Entries are checked against FeatureFlag at compile time, so a misspelt or deleted flag fails to
 * build. `readonly` keeps importers from changing the lists through this type.
 */
type Flags = readonly FeatureFlag[]

/**
 * A flag may stand in more than one list: restrictedArea is here and in inDevelopment. Taking it
 * out of one list does not lift the restriction while the other still holds it.
 */
const builtForDemonstration: Flags = [
  'directorySync',
  'restrictedArea',
  'dragAndDropRematching',
  'enableZelloInDriverApp',
  'groupRidersSingleRequest',
  'sensitiveDataField',
  'hideEmptyAppointmentLocation',
  'aiInWorkflows',
  'incidentReporting',
  'eamDemo',
]

/**
 * tolskTestOrgSftp and tolskProdOrgSftp are repeated in inDevelopment, so both places must change
 * to release them.
 */
const madeForOneCustomer: Flags = [
  'brellportHardcodedRiderDescriptions',
  'tolskTestOrgSftp',
  'tolskProdOrgSftp',
  'renameAccessibilityFeatures',
  'renameAccessibilityFeaturesTolsk',
  'pruinCrossFleetOptimization',
  'pruinGreatOptCustomHold',
  'enableSlotCompleteInVehicleStatus',
  'vornellCustomRoles',
  'oskineFennixExport',
  'noMultimodalWexaParkAndRide',
  'vornellGroupExpiryNotifications',
  'hideVelmoraProfilePicture',
  'druloOrviaRoundRobinRemovingRepeatedRiders',
  'harloSkipInboundPause',
]

/**
 * Removing a flag from here can have two effects at once: isRestrictedFeatureFlag turns false, and
 * the flag leaves featureEntitlementExclusions, unless another list still names it.
 */
const inDevelopment: Flags = [
  'requestInsights',
  'manuallyTriggeredOptimization',
  'restrictedArea',
  'routes',
  'multimodalTransitHubs',
  'mergeZonesOnRider',
  'fixedRouteAntiCannibalization',
  'dutyDelays',
  'googleRoutingTesting',
  'googleTrafficMirroring',
  'smartOsrmCaching',
  'trafficTrainingRecording',
  'useNavigationService',
  'requireBreaksWithLocationsToBeStartedManually',
  'disableDriverOfflineScreen',
  'mergeZonesServerSide',
  'metabaseReports',
  'tolskTestOrgSftp',
  'tolskProdOrgSftp',
  'permissionBasedSidebarProductVisibility',
  'auditLogs',
  'excludeWalkingTimeInDesiredTs',
  'experimentalMapStyles',
  'rbacProviderUi',
  'enableGBFSTripPlanning',
  'upcomingStopsVisibility',
  'enableRiderAppMixpanelAnalytics',
  'disableRiderAppPhotoEditing',
  'disableRiderOnboarding',
  'disableUpdatingDefaultProfileFields',
  'hideStopDescriptionsOnRiderTimeline',
  'disableLocationNotesInRiderApp',
  'hideAlternativeTripTimes',
  'dispatcherAI',
  'multimodalReplaceWalkingWithOnDemand',
  'showPickupWindowsToDrivers',
  'journeyOptionsPipelineEnabled',
  'aiVoiceOutboundCalls',
  'dispatcherAIAutomatedNoShows',
  'arriveByV2NonRecurring',
  'arriveByV2ForRecurringTrips',
  'skipRequestLoadingView',
  'multimodalUnmatchedJourneyOptions',
  'cancelUnmatchedRequestFromRiderApp',
  'disableDriverWaitTimeThresholdTimer',
  'riderLocationSharing',
  'tarnelAgents',
  'tarnelTavroMcp',
  'promoPeriodBasedOnPickup',
  'enableFixedRouteFares',
  'liveMapGoogleTraffic',
  'aiVoiceLlmAbTest',
  'cancellationPolicies',
  'requestTimeTravel',
  'riderTripsReportGeneration',
  'radio',
  'radioSidebar',
]

/**
 * The set drops repeats: 10 + 15 + 57 entries, of which three occur twice, leave 79 flags. It is
 * typed by string so that has() accepts names that are not known flags; those simply give false.
 */
const restrictedFeatureFlags: ReadonlySet<string> = new Set([
  ...builtForDemonstration,
  ...madeForOneCustomer,
  ...inDevelopment,
])

/** Whether the flag is for a demonstration, for one customer or for work in progress. */
export const isRestrictedFeatureFlag = (flag: string) => restrictedFeatureFlags.has(flag)

/** Flags that no product package holds any more, in the order of the enumeration. */
export const toBeRemovedSoonFeatureFlags: Flags = [
  'fareRulesV2',
  'schedulingBeforeEstimates',
  'riderEmailAuthentication',
  'safeDurationFromService',
  'eamMfe',
  'liveMapImprovedCancellationAsk',
  'liveMapUnifiedWatchlist',
  'timeRulesOnLeaveNow',
  'dutyDispatchCommsWebhooks',
  'eamIntegrations',
  'eamMaintenance',
  'eamPartRequests',
  'eamDownlist',
  'eamWorkOrderCalendar',
  'eamAssetMap',
  'eamPartUploads',
  'eamScheduleReminders',
  'logLocationsForBadPickupDropoffBug',
  'dashboardSubscriptions',
]

/** Flags that an organisation is never entitled to by what it has bought. */
export const featureEntitlementExclusions: ReadonlySet<string> = new Set([
  ...toBeRemovedSoonFeatureFlags,
  ...restrictedFeatureFlags,
])

/** Flags that may be told to anyone, signed in or not. */
export const PUBLIC_FEATURE_FLAGS: Flags = ['riderPhonePin']

/**
 * Keeps the order and repeats of the input and drops unknown names: ['riderPhonePin', 'promos']
 * gives ['riderPhonePin']. `some` with === is used because includes() on a list of FeatureFlag
 * would not accept a plain string. The type guard narrows the result to FeatureFlag[].
 */
export const getPublicFeatureFlags = (flags: readonly string[]) =>
  flags.filter((flag): flag is FeatureFlag => PUBLIC_FEATURE_FLAGS.some((known) => known === flag))
