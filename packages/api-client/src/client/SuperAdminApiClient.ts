/*
 * Builds a client for work across organisations from a table of its own, without spreading the
 * riders' or the operators' tables. Members that those clients also have, such as `organizations`
 * or `reports`, are listed again here, so a change to an entry there doesn't carry over. Each
 * member is made on first use and shares the client's agent.
 */
import { GeographyResource } from '@quillon/geography-client/GeographyResource'
import { RoutingDataResource } from '@quillon/geography-client/RoutingDataResource'

import { WorkOsResource } from './auth'
import { at, defineClient } from './defineClient'
import { Resources } from '../vocabulary/resources'
import * as apps from './operators/apps'
import * as billing from './operators/billing'
import * as data from './operators/data'
import * as messages from './operators/messages'
import * as people from './operators/people'
import * as reports from './operators/reports'
import * as services from './operators/services'
import { OrganizationResource } from './organizations'
import { UploadResource } from './upload'

/** What the platform's own administrators do across organisations. */
export class SuperAdminApiClient extends defineClient({
  billingAccountAssignments: at(
    Resources.BillingAccountAssignment,
    billing.BillingAccountAssignmentResource,
  ),
  billingAccounts: at(Resources.BillingAccount, billing.BillingAccountResource),
  billingAccountMetrics: (agent) => new billing.BillingAccountMetricsResource(agent),
  files: (agent) => new data.FileResource(agent),
  // This class and `RoutingDataResource` come from another package, but get the same agent as the
  // rest and so fit the table like any other entry.
  geographies: (agent) => new GeographyResource(agent),
  routingData: (agent) => new RoutingDataResource(agent),
  mobileApps: at(Resources.MobileApps, apps.MobileAppResource),
  mobileAppRelease: at(Resources.MobileAppRelease, apps.MobileAppReleaseResource),
  organizations: at(Resources.Organizations, OrganizationResource),
  reports: at(Resources.Reports, reports.ReportResource),
  superAdmins: at(Resources.SuperAdmins, people.SuperAdminResource),
  upload: (agent) => new UploadResource(agent),
  // Spelled `workOs` here and `workos` in `riderMembers`, though both build the same class; code
  // meant for either client can't use one name.
  workOs: (agent) => new WorkOsResource(agent),
  samplePoints: at(Resources.SamplePoints, services.SamplePointsResource),
  featureEntitlement: at(Resources.FeatureEntitlement, apps.FeatureEntitlementResource),
  featureFlags: at(Resources.FeatureFlags, apps.FeatureFlagResource),
  dataMigration: at(Resources.DataMigration, data.DataMigrationResource),
  notificationRestrictions: at(
    Resources.NotificationRestrictions,
    messages.NotificationRestrictionsResource,
  ),
  contactDetailBans: at(Resources.ContactDetailBans, people.ContactDetailBanResource),
}) {}
