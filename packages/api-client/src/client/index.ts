export { ApiClient } from './ApiClient'
export { SuperAdminApiClient } from './SuperAdminApiClient'
export { AnnouncementResource } from './announcements'
export { AuthResource, WorkOsResource } from './auth'
export { ChargeResource } from './charges'
export { ConnectedAccountResource } from './connectedAccounts'
export { CustomLinkResource } from './customLinks'
export { CustomSchemaResource } from './customSchemas'
export { DeviceResource } from './devices'
export { EstimateResource } from './estimates'
export { FarePassAllocationResource, FarePassResource } from './farePasses'
export { FavoriteLocationResource } from './favoriteLocations'
export { GroupMembershipResource, GroupResource } from './groups'
export { JourneyOptionsResource } from './journeys'
export { OrganizationResource } from './organizations'
export { PaymentMethodResource } from './paymentMethods'
export {
  AutocompleteSuggestionsResource,
  PlaceDetailsResource,
  ReverseGeocodeResource,
} from './places'
export { PromoAllocationResource } from './promoAllocations'
export { PublicResource } from './public'
export { RequestRecurrenceResource } from './requestRecurrences'
export { RequestResource } from './requests'
export { ReviewResource } from './reviews'
export { RiderResource } from './riders'
export { StopResource } from './stops'
export { SupportedClientsResource } from './supportedClients'
export { TicketInstanceResource } from './ticketInstances'
export { TipPolicyResource } from './tipPolicies'
export { UploadResource } from './upload'
export { UserResource } from './users'
export { VehicleResource } from './vehicles'
export { ApiKeyResource, TokenContextResource } from './operators/access'
export { FeatureEntitlementResource, MobileAppResource, WebhookResource } from './operators/apps'
export {
  BillingAccountAssignmentResource,
  BillingAccountMetricsResource,
  BillingAccountResource,
  FareRedemptionResource,
  PayCollectionCallResource,
  PromoResource,
} from './operators/billing'
export { AntivirusResource, DataRetentionScheduleResource, FileResource } from './operators/data'
export {
  BreakPolicyResource,
  DispatcherOperationsResource,
  DriverBehaviourResource,
  DriverBreakReasonResource,
  DriverBreakResource,
  DriverOperationsResource,
  DutyDelayResource,
  DutyRequestOfferResource,
  DutyResource,
  SlotResource,
} from './operators/duties'
export {
  CancellationRulesResource,
  EnforcementLetterResource,
  EnforcementLetterTemplateResource,
  EnforcementResource,
  InfractionResource,
} from './operators/enforcement'
export {
  FleetResource,
  ServiceFleetResource,
  VehicleInspectionResource,
  VehicleInspectionTemplateResource,
  VehicleLocationResource,
} from './operators/fleets'
export {
  ExternalDispatchResource,
  RouteOptimizationResource,
  TriggeredOptimizationResource,
} from './operators/matching'
export {
  AlertResource,
  EmailResource,
  NotificationAnalyticsResource,
  NotificationProviderConfigurationResource,
  NotificationSettingResource,
  QuickReplyResource,
  SmsResource,
} from './operators/messages'
export {
  AdminResource,
  ContactDetailBanResource,
  DriverResource,
  GlobalUserResource,
  RiderDriverRestrictionResource,
  RiderRepresentativeResource,
  RiderRiderRestrictionResource,
  RiderVehicleTypeRestrictionResource,
  UserBanResource,
} from './operators/people'
export {
  FleetMetricsResource,
  MetabaseResource,
  ReportResource,
  ServiceMetricsResource,
} from './operators/reports'
export {
  FareRuleResource,
  MultimodalFracSettingResource,
  RouteAssignmentResource,
  RouteResource,
  SamplePointsResource,
  ServiceMultimodalFracSettingResource,
  ServiceResource,
  TimeRuleResource,
  ZoneAreaResource,
  ZoneResource,
} from './operators/services'
export {
  DenialResource,
  DenialTypeResource,
  JourneyEstimateResource,
  RequestDailyCountResource,
  RequestHistoryResource,
  RequestMisbookingResource,
  RequestPredictionResource,
  TripGroupResource,
} from './operators/trips'
