/*
 * Lists the models that can be migrated between organisations and derives from them the shorter
 * list for migrations between regions. The explicit names are singular while the values are
 * plural, as in Vehicle for 'vehicles'.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** What can be copied from one organisation to another. */
export const DataMigrationModel = defineEnum(
  [
    'vehicles',
    'vehicleTypes',
    'driverUsers',
    'farePasses',
    'paymentMethodTypes',
    'notificationSettings',
    'announcements',
    'services',
    'routes',
    'caseTypes',
    'customFieldGroups',
    'workflows',
    'analyticsDashboards',
    'analyticsReports',
    'customCalculations',
    'organizationVariables',
  ],
  {
    Vehicle: 'vehicles',
    VehicleType: 'vehicleTypes',
    Driver: 'driverUsers',
    FarePass: 'farePasses',
    PaymentMethodType: 'paymentMethodTypes',
    NotificationSetting: 'notificationSettings',
    Announcement: 'announcements',
    Service: 'services',
    Route: 'routes',
    CaseType: 'caseTypes',
    CustomFieldGroup: 'customFieldGroups',
    Workflow: 'workflows',
    AnalyticsDashboard: 'analyticsDashboards',
    AnalyticsReport: 'analyticsReports',
    CustomCalculation: 'customCalculations',
    OrganizationVariable: 'organizationVariables',
  },
)
export type DataMigrationModel = EnumValue<typeof DataMigrationModel>

/**
 * Takes two models out by member name and keeps the other fourteen. A model added above therefore
 * becomes available across regions too, unless it is also named here.
 */
const { Driver, OrganizationVariable, ...crossRegionModels } = DataMigrationModel

/** What can be copied to an organisation in another region. */
export const CrossRegionDataMigrationModel = crossRegionModels
export type CrossRegionDataMigrationModel = EnumValue<typeof CrossRegionDataMigrationModel>
