/*
 * Pins what the package index exposes at run time, so that an export added, dropped or renamed by
 * accident fails here. Four hand-kept name lists are joined with the live keys of the permissions
 * package and compared with the keys of the index. The later tests look behind some of those
 * names: identity with the source packages, entry counts of chosen tables, and column counts per
 * report. Types leave no key at run time, so the records that the index passes on with `export
 * type *` are outside these checks. An intended change outside permissions needs its list and the
 * expected total edited together.
 */
import * as domain from '@quillon/domain-logic'
import * as permissions from '@quillon/permissions'

import * as surface from './index'

/**
 * Any run of spaces or line breaks counts as one separator, so the blocks below can be wrapped
 * freely. The trim is needed because each block begins and ends with a line break: without it
 * `split` would put an empty string at both ends, two names that the index doesn't have. A block
 * with A and B on one line and C on the next gives ['A', 'B', 'C']. A blank block would give one
 * empty string, not an empty array.
 */
const list = (names: string) => names.trim().split(/\s+/)

/**
 * Only names that exist at run time belong here: enums, constants, schemas, functions.
 * `FleetRankingFailureSchema` and `FleetRankingSuccessSchema` are listed, while `FleetRanking`,
 * which the estimate record imports as a type, is not. Order is free, since the comparison sorts
 * both sides, but a name may stand in just one of the four lists.
 */
const vocabularyNames = list(`
  AccessGrantObjectType AccessRole ActionType ActivityType additionalConfigurationSchema
  addressFieldConfigSchema ADMIN_SOCKET_PATH AdminSocketRoomName AlertDeliveryMethod
  alertThresholdS AlertType alertTypeToLabel alertTypeToPermission alertTypeToSpecificProduct
  AllCasesReportCaseColumns AllCasesReportColumnNames AllCasesReportModelAndColumns
  AllCasesReportModelNamesArray AllCasesReportRiderColumns AllDataRetentionModelsNamesArray
  AllFarovanModelsNamesArray AllowCreatingNewUnmatchedRequestsTypes AllReportsModels
  AmountChangedFilter AndroidReleaseStatus AnnouncementIcon AnnouncementStatus
  AppInstallationStatus ApprovalType AppType AppWebhookType AuthEvents AuthHeader
  AuthorizationRoleStatus AuthorizationUserGroupStatus AuthProviderType AuthType
  autocompleteSuggestionsResponseSchema BillingMethod BookingOptionResultType
  BreakConflictResolution BulkNotificationFilterType BulkNotificationStatus CallCentreMetricType
  cancellationAskMessageAttributesSchema CancellationAskStatus
  cancellationResponseMessageAttributesSchema CancellationRulesDataSchema CancellationRulesStatus
  CancellationRulesStatusFilter CaseActivityLogReportColumnNames CaseActivityLogReportEventColumns
  CaseActivityLogReportModelAndColumns CaseActivityLogReportModelNamesArray
  CaseTypeReportCaseTypeColumns CaseTypeReportColumnNames CaseTypeReportModelAndColumns
  CaseTypeReportModelNamesArray ChargeRiderNotificationSchema ClientType ComparisonOperator
  ConnectedAccountType ConstraintOverrideActionActorType ContactDetailBanType CountingWindowType
  CreatedInterface CrossRegionDataMigrationModel csvFatalErrorSchema csvRowErrorSchema
  CustomFieldDisplayType CustomFieldQueryComparison customFieldResponseSchema CustomFieldStatus
  CustomFieldTextType CustomFieldType CustomFieldVisibility CustomLinkType CustomReviewTagType
  DailyRequestCountsGroupBy DailyRequestCountsSummaryStatus DataMigrationModel
  DataRetentionAutoDeletionType DataRetentionReportColumnNames DataRetentionReportColumnTypes
  DataRetentionReportModelAndColumns DataRetentionSchedulePeriodUnit DataRetentionScheduleRounding
  DataRetentionScheduleStartAt DataRetentionScheduleStatus DayOfWeek
  DEFAULT_DATA_RETENTION_DURATION_DAYS DEFAULT_DETOUR_FLEXIBILITY_SECONDS
  DEFAULT_MAX_ADVANCE_BOOKING_DAYS DEFAULT_MAX_ADVANCE_BOOKING_SECONDS
  DEFAULT_MAX_CONSTRAINT_OVERRIDE DEFAULT_MIN_ADVANCE_BOOKING_SECONDS
  DEFAULT_MIN_ADVANCE_BOOKING_TIME_OF_DAY DEFAULT_NOTIFICATION_MESSAGE_TEMPLATE
  DEFAULT_REVIEW_TAGS DetourFlexibilityLevel DetourType DeviceOS DeviceStatus DodeModalFeatures
  DRIVER_BREAK_REASON_DEFAULTS DriverActivity DriverAskStatus DriverBehaviourType
  DriverBreakReasonType DriverMessageType DriverMetricReportBoardingColumns
  DriverMetricReportColumnNames DriverMetricReportDriverColumns DriverMetricReportDutyColumns
  DriverMetricReportModelAndColumns DriverMetricReportModelNamesArray DriverMetricType
  DriverReportBoardingColumns DriverReportBreakColumns DriverReportColumnNames
  DriverReportDriverColumns DriverReportDutyColumns DriverReportFleetColumns
  DriverReportModelAndColumns DriverReportModelNamesArray DriverReportVehicleColumns DutyBulkMode
  DutyCancellationReason DutyCancelledBy DutyConversationAnalysisSuggestedActionStatus
  DutyConversationAnalysisSuggestedActionType DutyConversationAnalysisSuggestedActionUrgency
  dutyConversationAttributesSchema DutyConversationAuthorType DutyDelayClosedReason DutyDelayType
  DutyLegType DutyMatchingLogic DutyOrderBy DutyOwnerType DutyRequestOfferStatus
  DutyScheduleProblem EnforcementLetterSentStatus EnforcementLetterStatus
  EnforcementLetterTemplateStatus EnforcementStatus estimatedRangeSchema estimateServiceFromSchema
  estimateServiceToSchema ExternalDispatchCancelledReason ExternalPlatform extractEstimateId
  FarePassAllocationStatus FarePassCalendarPeriod farePassForbiddenFieldsMap FarePassStatus
  FarePassType FareRedemptionStatus FarovanReportColumnNames FarovanReportCostColumns
  FarovanReportModelAndColumns FarovanReportRequestColumns FavoriteLocationType
  findDesiredBookingOptionIndex findFare FixedLegMarkerType FleetExternalDispatchProvider
  FleetMetricScope FleetMetricType FleetNTDReportColumnNames FleetNTDReportModelAndColumns
  FleetNTDReportModelNamesArray FleetRankingFailureSchema FleetRankingSuccessSchema FleetStatus
  FleetType ForceMatchDutySource FormItemStatus FormItemType GeocodeLocationType
  geocodeResponseSchema getAddressFieldConfig getAllSlots getDriverAskRequestIdForNoShow
  getDriverAskStatusForNoShow getRequestId getSingleChoiceFieldConfig
  GlobalOptimizationWindowBoundaryType globalUserAuthenticationParameterSchema
  globalUserAuthenticationSchema globalUserResponseSchema GoogleMapsError GroupChargeType
  GroupConditionType GroupMembershipStatus GroupStatus HomeScreenTripMode IDLE_VEHICLE_THRESHOLD_S
  ImportColumnType ImportErrorCategory ImportFatalErrorCategory importFatalErrorResponseSchema
  ImportResultType importSuccessfulResponseSchema Interval IosReleaseStatus
  IRiderMeRepresenteeLookupMethod isAddressFieldConfig isAutomatedActionContextType isBreakSlot
  isCancellationAskMessageAttributes isCancellationResponseMessageAttributes isCompletedReportJob
  isDriverBehaviourProlongedStopType isFailedReportJob isFreeTextGroupCondition
  isInProgressReportJob isMatchedRequestSlot isNoDriversAvailableOption
  isOutsideServiceHoursOption IsoWeekdayMap isRouteStopSlot isSingleChoiceFieldConfig
  isStripeClientSafeV1 isStripeClientSafeV2 isStripeConfigurationBackendV1
  isStripeConfigurationBackendV2 isSuccessfulEstimate isSuggestedActionCancelRequestResponse
  isSuggestedActionCreateInterruptionResponse isSuggestedActionEditLocationResponse
  isSuggestedActionSendMessageResponse isTemperatureGroupCondition isTerminalSlot
  isTimeOfDayGroupCondition isTimeOfYearGroupCondition isVisitorGroupCondition isZonePostBody
  isZonePostBodyDeprecated IUploadPhotoOptionsSchema JourneyAlertCause JourneyAlertEffect
  JourneyAlertSeverityLevel JourneyOptionLegMode kmToMiles KnownInternalMessageAuthorId
  LATE_DUTIES_THRESHOLD_S LATE_DUTY_START_THRESHOLD_S LegMode LegType ListJourneyType
  LyftEnvironment MatchingContextType MatchingOutcomeType MatchingPriority MatchingTargetType
  MAX_DISTANCE_PER_DAY messageAttributesSchema MessageAuthor MinAdvanceBookingType
  MissedCancellationType MissedCancellationTypeDisplayText MobileAppListViews
  MobileAppSplashScreenImage MorvaneReportTypes MtiEnvironment NativeObjectType
  NEED_VEHICLE_LOCATION_UPDATE_THRESHOLD_S NEGATIVE_REVIEW_TAGS NoDriversAvailableError
  NotificationAnalyticsStatus NotificationDeliveryMethod NotificationMethod
  NotificationProviderType NotificationRestrictionChannel NotificationSettingDefaultTemplates
  NotificationSettingStatus NotificationType NTDReportAdditionalColumns NTDReportDutyColumns
  NTDReportRequestColumns NumberedDayOfWeek OAuthAuthorizeResponseType OAuthError OAuthGrantType
  OAuthTokenType OpenTripPlannerAccessMode OpenTripPlannerDirectMode OpenTripPlannerTransitMode
  OperationsDataModel OrganizationBackupFrequency OrganizationDriverLoginType
  organizationZonesCentroidResponseSchema OrviaReportTypes OTHER_CHOICE_VALUE_PREFIX OTPBasis
  OverdueStatus PayCallStatus PayDataStatus PaymentFlow paymentMethodResponseSchema
  PaymentMethodStatus PaymentMethodTypeConfigType PaymentMethodTypeStatus PaymentProviderType
  PickupDropoffType placeDetailsResponseSchema placesLocationSchema POSITIVE_REVIEW_TAGS
  postCustomFieldSchema priceSchema ProductivityMetric ProductReportTypeMap ProductType
  PROLONGED_STOP_TYPES PromoAllocationStatus PromoAllocationType PromoStatus QuendaReportTypes
  QuickReplyStatus QuickReplyType ReportFileFormat ReportFrequency ReportGroup ReportJobStatus
  ReportModelAliases ReportProduct ReportType ReportTypesAndColumns RequestBasedNotificationTypes
  RequestCancellationFault RequestCancellationReason RequestCancelledBy RequestHistoryContextType
  RequestHistoryViewType RequestMisbookingReason RequestMisbookingStatus RequestPredictionType
  RequestRecurrenceInstanceDirection RequestRecurrenceInstanceErrorReason RequestTimelineEventType
  RequestUnmatchedReason Resources reverseGeocodeResponseSchema ReviewRole ReviewTag
  RiderAppAccountListItem riderExportStubSchema RiderFraudLevel RiderMetricType
  RiderNotificationPreference RiderRepresentativeStatus riderSensitiveFields
  RidershipReportAccessibilityFeaturesColumns RidershipReportChargeColumns
  RidershipReportColumnNames RidershipReportDriverColumns
  RidershipReportDropoffGroupMembershipColumns RidershipReportDutyColumns
  RidershipReportEstimateColumns RidershipReportFareColumns RidershipReportFarePassColumns
  RidershipReportFleetColumns RidershipReportModelAndColumns RidershipReportModelNamesArray
  RidershipReportPaymentMethodColumns RidershipReportPickupGroupMembershipColumns
  RidershipReportPromotionColumns RidershipReportRequestColumns RidershipReportReviewColumns
  RidershipReportRiderColumns RidershipReportServiceColumns RidershipReportSlotColumns
  RidershipReportTipColumns RidershipReportVehicleColumns RidershipReportZoneColumns
  riderStubSchema riderSummaryResponseSchema RoomEventsName RouteOptimizationDutyModificationsType
  RouteOptimizationInvalidReasonCode RouteOptimizationOverrideType RouteStatus Scope
  ServiceAvailabilityErrorMetadataSchema ServiceAvailabilityErrorReason serviceBrandSchema
  ServiceCancellationPolicy ServiceFleetPriority ServiceMetricScope ServiceMetricType
  ServiceNTDReportColumnNames ServiceNTDReportModelAndColumns ServiceNTDReportModelNamesArray
  ServiceStatus ServiceSupplyType ServiceTripType ServiceType singleChoiceFieldConfigSchema
  SlotArrivedStatus SocketClientEvents SocketServerEvents StopIcon stopoverSchema
  StripeConnectionType StripeMode StripePaymentMethodType SubjectType SuggestedActionSchema
  SummaryNTDExportFieldTypes SummaryNTDReportColumnNames SummaryNTDReportColumns
  SummaryNTDReportModelAndColumns SummaryNTDReportModelNamesArray SYSTEM_AT_CAPACITY_THRESHOLD_S
  tarnelAuthor ThresholdType TicketCalendarExpiryPeriod TicketExpiryType TicketStatus
  TimeRulesBehaviour TipPolicyType TokenType TransitMode TripFulfillmentStyle
  twilioConfigurationSchema UnitsOfDistance UNSUPPORTED_FAROVAN_V1_PROVIDERS UploadBucket
  UserBanStatus UserBanType UserStatus userStubSchema VehicleAssetStatus VehicleFuelType
  VehicleInspectionTemplateStatus VehicleInspectionType VehicleOwner VehicleStatus VehicleType
  VerificationMethod walletAutoTopUpResponseSchema WalletTransactionType WebhookType
  WorkflowPauseReason
`)

/**
 * The two API clients come first, then the resource classes. A class is a run-time value, so a new
 * resource that reaches the index through `./client` fails the first test until its name is added
 * here and the total is raised by one.
 */
const clientNames = list(`
  ApiClient SuperAdminApiClient AdminResource AlertResource AnnouncementResource AntivirusResource
  ApiKeyResource AuthResource AutocompleteSuggestionsResource BillingAccountAssignmentResource
  BillingAccountMetricsResource BillingAccountResource BreakPolicyResource
  CancellationRulesResource ChargeResource ConnectedAccountResource ContactDetailBanResource
  CustomLinkResource CustomSchemaResource DataRetentionScheduleResource DenialResource
  DenialTypeResource DeviceResource DispatcherOperationsResource DriverBehaviourResource
  DriverBreakReasonResource DriverBreakResource DriverOperationsResource DriverResource
  DutyDelayResource DutyRequestOfferResource DutyResource EmailResource EnforcementLetterResource
  EnforcementLetterTemplateResource EnforcementResource EstimateResource ExternalDispatchResource
  FarePassAllocationResource FarePassResource FareRedemptionResource FareRuleResource
  FavoriteLocationResource FeatureEntitlementResource FileResource FleetMetricsResource
  FleetResource GlobalUserResource GroupMembershipResource GroupResource InfractionResource
  JourneyEstimateResource JourneyOptionsResource MetabaseResource MobileAppResource
  MultimodalFracSettingResource NotificationAnalyticsResource
  NotificationProviderConfigurationResource NotificationSettingResource OrganizationResource
  PayCollectionCallResource PaymentMethodResource PlaceDetailsResource PromoAllocationResource
  PromoResource PublicResource QuickReplyResource ReportResource RequestDailyCountResource
  RequestHistoryResource RequestMisbookingResource RequestPredictionResource
  RequestRecurrenceResource RequestResource ReverseGeocodeResource ReviewResource
  RiderDriverRestrictionResource RiderRepresentativeResource RiderResource
  RiderRiderRestrictionResource RiderVehicleTypeRestrictionResource RouteAssignmentResource
  RouteOptimizationResource RouteResource SamplePointsResource ServiceFleetResource
  ServiceMetricsResource ServiceMultimodalFracSettingResource ServiceResource SlotResource
  SmsResource StopResource SupportedClientsResource TicketInstanceResource TimeRuleResource
  TipPolicyResource TokenContextResource TriggeredOptimizationResource TripGroupResource
  UploadResource UserBanResource UserResource VehicleInspectionResource
  VehicleInspectionTemplateResource VehicleLocationResource VehicleResource WebhookResource
  WorkOsResource ZoneAreaResource ZoneResource
`)

/**
 * The index passes on the service descriptions with `export *`, so a new run-time export in that
 * package widens this surface without any edit to the index. Unlike the permissions, these names
 * are written out, and such an addition therefore fails the first test until it is listed.
 */
const descriptionNames = list(`
  AlertingSpec AnalyticsSpec AntivirusSpec AppSpec AuthorizationSpec BillingSpec
  CommunicationSpecDeprecated CustomerSimulationSpec CustomSchemaSpec ExampleSpec GlobalProxySpec
  GlobalUserSpec ICabbiSpec IdentitySpec JagwireSpec LyftSpec MobileAppSpec MtiSpec MultimodalSpec
  OpenSpec PlacesSpec RecurringJobSpec RoutingSpec UberSpec UzurvSpec WhitelabelSpec
`)

/**
 * These are the names that the index picks one by one from other packages: 1 from currency, 21
 * from domain logic and 3 from localization, 25 in all. Because they are picked, a new export in
 * one of those packages stays out of the surface until the index names it.
 */
const passedOnNames = list(`
  AccessibilityFeature AccessibilitySetting ArriveByPickupConstraintType ChargeStatus Currency
  DiscountType DutyStatus Language LanguageLocaleMap LocaleLanguageMap MatchingEndpoint
  PaymentMethodBrand RequestIntentType RequestRecurrenceStatus RequestStatus RiderType SlotStatus
  SlotType StripeCardBrand TimeRuleDays TripGroupDirection TripGroupSlotType
  WalkingDirectionsStrategy ZoneDirection ZoneType
`)

/**
 * Looks up an export by a name known only as a string, as the table of counts below needs. The
 * cast quiets the compiler but checks nothing: a name that the index lacks gives undefined. The
 * result is `unknown`, so callers have to say what they expect it to be.
 */
const member = (name: string): unknown => surface[name as keyof typeof surface]

// Compares in both directions: a listed name that the index lacks fails, and so does an exported
// name that no list holds.
test('the surface holds these names and the permissions, no others', () => {
  // A new array, so the sort below leaves the four lists as they are written.
  const own = [...vocabularyNames, ...clientNames, ...descriptionNames, ...passedOnNames]
  // Counts the hand-kept names alone, before the permissions are added. It runs first, so an edit
  // that changes the number of listed names stops here with a short message instead of a long
  // difference between two arrays. Adding one export means one more name and 607 here.
  expect(own).toHaveLength(606)
  // Both sides are sorted because the order of exports carries no meaning. Object keys are unique,
  // so a name listed twice, or listed here and also exported by permissions, makes the expected
  // array longer and fails. Taking the permission names from their package means that a new
  // permission needs no edit in this test.
  expect(Object.keys(surface).sort()).toEqual([...own, ...Object.keys(permissions)].sort())
})

// The name check can't tell a passed-on object from a copy under the same name. `toBe` compares
// identity, so a copy with equal contents would fail here.
test('what is passed on is the same object on both ways', () => {
  // Stands for the names that the index picks one by one.
  expect(surface.RequestStatus).toBe(domain.RequestStatus)
  // Stands for the names that arrive through `export *`.
  expect(surface.PermissionType).toBe(permissions.PermissionType)
})

// Each row runs as its own test, with the name and count filled into the title. The counts guard
// the size of larger tables, so an entry lost or added shows up even though the export's name is
// unchanged. When a table grows on purpose, its number here has to follow.
test.each([
  ['AlertType', 25],
  ['alertThresholdS', 25],
  ['AllReportsModels', 27],
  ['CrossRegionDataMigrationModel', 14],
  ['DEFAULT_REVIEW_TAGS', 20],
  ['DRIVER_BREAK_REASON_DEFAULTS', 20],
  ['ImportErrorCategory', 21],
  ['JourneyAlertCause', 12],
  ['NotificationSettingDefaultTemplates', 19],
  ['OpenTripPlannerTransitMode', 14],
  ['RequestBasedNotificationTypes', 16],
  ['Resources', 156],
])('%s has %i entries', (name, count) => {
  // Each entry becomes a string of key and value, such as '0,x'. The key or index is part of it,
  // so equal values in different places count separately: ['x', 'x'] gives '0,x' and '1,x', hence
  // 2. An enum with numeric members would count each of them twice, since TypeScript also stores
  // the way back from number to name. An undefined export makes `Object.entries` throw, so a wrong
  // name in the table fails instead of counting as 0.
  expect(new Set(Object.entries(member(name) as object).map(String)).size).toBe(count)
})

// Checks the reports together in one comparison, so a report added to or removed from the map
// fails as well as a changed count.
test('every report has its columns, each once', () => {
  // String keys such as these come out in the order in which the map defines them, so the expected
  // rows below must keep that order too.
  const columns = Object.entries(surface.ReportTypesAndColumns)
  // Each report is reduced to its name and the number of distinct columns, because a set keeps
  // equal names once: ['a', 'b', 'a'] would count as 2. The failure message then shows which
  // report moved and by how much, without printing up to 142 column names.
  expect(columns.map(([report, names]) => [report, new Set<string>(names).size])).toEqual([
    ['ridership', 142],
    ['driver', 41],
    ['driverMetric', 24],
    ['serviceNTD', 5],
    ['fleetNTD', 13],
    ['summaryNTD', 17],
    ['allCases', 16],
    ['caseActivityLog', 6],
    ['farovanReport', 16],
    ['dataRetention', 5],
    ['caseType', 17],
  ])
  // Here position matters and not just presence: a driver column appended after 'breaks' would
  // fail this line, so new ones go before it.
  expect(surface.DriverReportColumnNames.at(-1)).toBe('breaks')
})
