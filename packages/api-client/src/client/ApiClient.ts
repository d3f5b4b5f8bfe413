/*
 * Builds the operators' client from two tables: the riders' members and the operators' own, spread
 * together into `defineClient`. Each entry is a function that takes the client's HttpAgent and
 * returns an object with the calls for one area. `defineClient` turns every entry into a getter,
 * so reading `client.fleets` for the first time runs its function with `client.agent` and keeps
 * the result on that client; later reads return the same object. Members of one client therefore
 * share one agent, while two clients share nothing but the class.
 */
import { at, defineClient, type Members } from './defineClient'
import { Resources } from '../vocabulary/resources'
import * as access from './operators/access'
import * as apps from './operators/apps'
import * as billing from './operators/billing'
import * as data from './operators/data'
import * as duties from './operators/duties'
import * as enforcement from './operators/enforcement'
import * as fleets from './operators/fleets'
import * as matching from './operators/matching'
import * as messages from './operators/messages'
import * as people from './operators/people'
import * as reports from './operators/reports'
import * as services from './operators/services'
import * as trips from './operators/trips'
import { riderMembers } from './RiderApiClient'

/**
 * `satisfies Members` checks that each entry takes an agent and returns an object, gives `agent`
 * its type in the arrow functions, and still keeps the exact return type of each entry. An
 * annotation `: Members` would lose the names and leave callers with plain `object`. The keys are
 * the property names that callers use. None of them occurs in `riderMembers`; one that did would
 * replace the rider's entry, because this table is spread last. The key `agent` is taken, since
 * the client keeps its HttpAgent under that name.
 */
const operatorMembers = {
  kestrinReportJobs: at(Resources.KestrinReportJobs, reports.KestrinReportJobResource),
  // `at` calls `new ResourceClass(path, agent)`, so it fits only classes that take a path first.
  // This class is built from the agent alone, hence the written-out function. The compiler rejects
  // a mix-up, as a path string is no HttpAgent. The same holds for the other arrow functions in
  // this table.
  metabase: (agent) => new reports.MetabaseResource(agent),
  fleets: at(Resources.Fleets, fleets.FleetResource),
  paymentProviders: at(Resources.PaymentProviders, billing.PaymentProviderResource),
  // A separate member from the riders' `estimates`: the keys differ, so the spread in `ApiClient`
  // keeps both, and reading one doesn't build the other.
  estimatesOverride: (agent) => new trips.EstimateOverrideResource(agent),
  // The `new` has to stay inside the function. Run while the table is being set up, it would have
  // no agent to work with, because the table is made once for the class and the agent comes with
  // each client.
  journeyEstimates: (agent) => new trips.JourneyEstimateResource(agent),
  requestMisbookings: at(Resources.RequestMisbookings, trips.RequestMisbookingResource),
  vehicleLocations: at(Resources.VehicleLocations, fleets.VehicleLocationResource),
  services: at(Resources.Services, services.ServiceResource),
  drivers: at(Resources.Drivers, people.DriverResource),
  admins: at(Resources.Admins, people.AdminResource),
  userSettings: at(Resources.UserSettings, people.UserSettingsResource),
  serviceFleets: at(Resources.ServiceFleets, fleets.ServiceFleetResource),
  webhooks: at(Resources.Webhooks, apps.WebhookResource),
  zones: at(Resources.Zones, services.ZoneResource),
  duties: at(Resources.Duties, duties.DutyResource),
  slots: at(Resources.Slots, duties.SlotResource),
  // Traced once: the first read of `client.driverOperations` finds the getter on the prototype,
  // calls this function with `client.agent` and defines the result as the client's own property.
  // The second read finds that property and never reaches the function. The stored property can't
  // be assigned to, so a test that wants a substitute must define it before the first read or
  // replace the agent.
  driverOperations: (agent) => new duties.DriverOperationsResource(agent),
  reports: at(Resources.Reports, reports.ReportResource),
  apiKeys: at(Resources.ApiKeys, access.ApiKeyResource),
  dataRetentionSchedule: at(Resources.DataRetentionSchedules, data.DataRetentionScheduleResource),
  denials: at(Resources.Denials, trips.DenialResource),
  denialTypes: at(Resources.DenialTypes, trips.DenialTypeResource),
  dutyRequestOffers: at(Resources.DutyRequestOffers, duties.DutyRequestOfferResource),
  fareRedemptions: at(Resources.FareRedemptions, billing.FareRedemptionResource),
  fareRules: at(Resources.FareRules, services.FareRuleResource),
  groupConditions: at(Resources.GroupConditions, people.GroupConditionResource),
  notificationSettings: at(Resources.NotificationSettings, messages.NotificationSettingResource),
  bulkNotifications: at(Resources.BulkNotifications, messages.BulkNotificationResource),
  promos: at(Resources.Promos, billing.PromoResource),
  routeOptimization: at(Resources.RouteOptimization, matching.RouteOptimizationResource),
  timeRules: at(Resources.TimeRules, services.TimeRuleResource),
  userBans: at(Resources.UserBans, people.UserBanResource),
  contactDetailBans: at(Resources.ContactDetailBans, people.ContactDetailBanResource),
  serviceMetrics: at(Resources.ServiceMetrics, reports.ServiceMetricsResource),
  fleetMetrics: at(Resources.FleetMetrics, reports.FleetMetricsResource),
  callCentreMetrics: at(Resources.CallCentreMetrics, reports.CallCentreMetricsResource),
  ivrCallMetrics: at(Resources.IvrCallMetrics, reports.IvrCallMetricsResource),
  // `SuperAdminApiClient` lists the same class under the same key. The two clients still hold
  // separate instances, each bound to the agent its own client was built with.
  files: (agent) => new data.FileResource(agent),
  // Bound to this client's agent for as long as the client lives. Work under another token needs
  // another client, not another read of this member.
  tokenContext: (agent) => new access.TokenContextResource(agent),
  // Messages of different kinds come from one module but are separate members, so using `emails`
  // builds neither `sms` nor `alerts`.
  emails: (agent) => new messages.EmailResource(agent),
  sms: (agent) => new messages.SmsResource(agent),
  alerts: at(Resources.Alerts, messages.AlertResource),
  mobileApps: at(Resources.MobileApps, apps.MobileAppResource),
  mobileAppRelease: at(Resources.MobileAppRelease, apps.MobileAppReleaseResource),
  routes: at(Resources.Routes, services.RouteResource),
  routeAssignments: at(Resources.RouteAssignments, services.RouteAssignmentResource),
  // Shares the `matching` namespace with `routeOptimization`, yet gets no path from `Resources`; a
  // change to the vocabulary of paths doesn't reach this entry through the table.
  externalDispatch: (agent) => new matching.ExternalDispatchResource(agent),
  billingAccounts: at(Resources.BillingAccount, billing.BillingAccountResource),
  billingAccountAssignments: at(
    Resources.BillingAccountAssignment,
    billing.BillingAccountAssignmentResource,
  ),
  apps: at(Resources.App, apps.AppResource),
  appInstallations: at(Resources.AppInstallation, apps.AppInstallationResource),
  appWebhooks: at(Resources.AppWebhook, apps.AppWebhookResource),
  oAuthAuthorize: at(Resources.OAuthAuthorize, apps.OAuthAuthorizeResource),
  lyftInstallation: at(Resources.LyftInstallation, apps.LyftInstallationResource),
  breakPolicies: at(Resources.BreakPolicy, duties.BreakPolicyResource),
  driverBreaks: at(Resources.DriverBreaks, duties.DriverBreakResource),
  driverBreakReasons: at(Resources.DriverBreakReasons, duties.DriverBreakReasonResource),
  globalUser: at(Resources.GlobalUser, people.GlobalUserResource),
  // The key, not the class name, is what callers depend on: renaming the class needs a change on
  // this line only, while renaming the key changes the type of `ApiClient` for every user of it.
  requestDailyCounts: (agent) => new trips.RequestDailyCountResource(agent),
  antivirus: at(Resources.Antivirus, data.AntivirusResource),
  reportTemplates: at(Resources.ReportTemplates, reports.ReportTemplatesResource),
  matchingSimulations: at(Resources.MatchingSimulations, matching.MatchingSimulationResource),
  triggeredOptimizations: at(
    Resources.TriggeredOptimizations,
    matching.TriggeredOptimizationResource,
  ),
  notificationAnalytics: at(
    Resources.NotificationAnalytics,
    messages.NotificationAnalyticsResource,
  ),
  dode: at(Resources.Dode, apps.DodeResource),
  // The counterpart of `driverOperations` and built the same way, but as its own object, so
  // neither shows the other's methods.
  dispatcherOperations: (agent) => new duties.DispatcherOperationsResource(agent),
  notificationProviderConfigurations: at(
    Resources.NotificationProviderConfiguration,
    messages.NotificationProviderConfigurationResource,
  ),
  vehicleInspections: at(Resources.VehicleInspections, fleets.VehicleInspectionResource),
  vehicleInspectionTemplates: at(
    Resources.VehicleInspectionTemplates,
    fleets.VehicleInspectionTemplateResource,
  ),
  vehicleTypes: at(Resources.VehicleTypes, fleets.VehicleTypeResource),
  providers: at(Resources.Providers, fleets.ProviderResource),
  riderVehicleTypeRestrictions: at(
    Resources.RiderVehicleTypeRestrictions,
    people.RiderVehicleTypeRestrictionResource,
  ),
  dutyConversation: at(Resources.DutyConversations, duties.DutyConversationResource),
  multimodalFracSettings: at(
    Resources.MultimodalFracSettings,
    services.MultimodalFracSettingResource,
  ),
  serviceMultimodalFracSettings: at(
    Resources.ServiceMultimodalFracSettings,
    services.ServiceMultimodalFracSettingResource,
  ),
  dutyDelay: at(Resources.DutyDelays, duties.DutyDelayResource),
  requestPredictions: at(Resources.RequestPredictions, trips.RequestPredictionResource),
  riderMetrics: at(Resources.RiderMetrics, reports.RiderMetricsResource),
  driverMetrics: at(Resources.DriverMetrics, reports.DriverMetricsResource),
  cancellationReasons: at(Resources.CancellationReasons, trips.CancellationReasonResource),
  accessGrants: at(Resources.AccessGrants, access.AccessGrantResource),
  authorizationRole: at(Resources.AuthorizationRole, access.AuthorizationRoleResource),
  authorizationGroup: at(Resources.AuthorizationGroup, access.AuthorizationGroupResource),
  authorizationGroupMembership: at(
    Resources.AuthorizationGroupMembership,
    access.AuthorizationGroupMembershipResource,
  ),
  authorizationPermission: at(
    Resources.AuthorizationPermission,
    access.AuthorizationPermissionResource,
  ),
  authorizationPermissionSets: at(
    Resources.AuthorizationPermissionSets,
    access.AuthorizationPermissionSetResource,
  ),
  superAdminAuthorizationRole: at(
    Resources.SuperAdminAuthorizationRoles,
    access.SuperAdminAuthorizationRoleResource,
  ),
  superAdminAuthorizationPermission: at(
    Resources.SuperAdminAuthorizationPermission,
    access.SuperAdminAuthorizationPermissionResource,
  ),
  userRole: at(Resources.UserRoles, access.UserRoleResource),
  zoneAreas: at(Resources.ZoneAreas, services.ZoneAreaResource),
  riderDriverRestrictions: at(
    Resources.RiderDriverRestrictions,
    people.RiderDriverRestrictionResource,
  ),
  riderRiderRestrictions: at(
    Resources.RiderRiderRestrictions,
    people.RiderRiderRestrictionResource,
  ),
  riderRepresentatives: at(Resources.RiderRepresentatives, people.RiderRepresentativeResource),
  payCollectionCalls: at(Resources.PayCollectionCalls, billing.PayCollectionCallResource),
  driverBehaviours: at(Resources.DriverBehaviours, duties.DriverBehaviourResource),
  tripGroups: at(Resources.TripGroups, trips.TripGroupResource),
  requestHistories: at(Resources.RequestHistories, trips.RequestHistoryResource),
  smsDeliveryErrors: at(Resources.SmsDeliveryError, messages.SmsDeliveryErrorResource),
  quickReplies: at(Resources.QuickReplies, messages.QuickReplyResource),
  cancellationRules: at(Resources.CancellationRules, enforcement.CancellationRulesResource),
  enforcementLetterTemplates: at(
    Resources.EnforcementLetterTemplates,
    enforcement.EnforcementLetterTemplateResource,
  ),
  enforcementLetters: at(Resources.EnforcementLetters, enforcement.EnforcementLetterResource),
  enforcements: at(Resources.Enforcements, enforcement.EnforcementResource),
  infractions: at(Resources.Infractions, enforcement.InfractionResource),
} satisfies Members

/** The whole platform, as the operators' consoles use it. */
export class ApiClient extends defineClient({ ...riderMembers, ...operatorMembers }) {}
