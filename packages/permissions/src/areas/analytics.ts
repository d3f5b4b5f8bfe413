/*
 * Declares the permission sets that cover analytics, the template library, three reporting
 * products and Vantri, and maps each set to the low-level permissions it grants. Each block runs
 * in the same order: a constant of string ids, a type derived from that constant, then a grouping
 * whose keys are those ids. The grouping keys are written out as the string values rather than
 * read from the constant, so renaming an id means changing both places. The sets overlap freely,
 * and a permission such as P.GET_ANY_REPORT_TEMPLATE can be reached through several of them.
 */
import type { EnumValue } from '@quillon/schema/defineEnum'

import { grouping } from '../PermissionSetGrouping'
import { PermissionType as P } from '../PermissionType'
import { portalBasePermissions } from './portalBasePermissions'

/**
 * The constant and the type below share one name, which TypeScript allows because values and types
 * live in separate namespaces. The const assertion keeps each value as a literal; without it they
 * would widen to string and the derived type could no longer tell one id from another.
 */
export const AnalyticsPermissionSet = {
  Access: 'analytics_analytics',
  ReadOnlyV2: 'analytics_readonly_v2',
  SqlEditor: 'analytics_sql',
  EditCubeCustomCalculation: 'analytics_edit_cube_custom_calculation',
} as const
export type AnalyticsPermissionSet = EnumValue<typeof AnalyticsPermissionSet>
/**
 * Everything in analytics_readonly_v2 is also in analytics_analytics, which adds report mail, the
 * Metabase embed, subscriptions and the dashboard and report changes. The read-only set still
 * needs P.POST_ANY_CUBE_SQL, so a POST permission does not by itself mean editing here. The last
 * two sets leave out portalBasePermissions and act as add-ons:
 * analytics_edit_cube_custom_calculation can create or archive a calculation, but the matching GET
 * comes from one of the first two sets.
 */
export const analyticsPermissionSetGrouping = grouping<AnalyticsPermissionSet>('Analytics', {
  analytics_analytics: [
    ...portalBasePermissions,
    P.LIST_METRICS,
    P.POST_ANY_CUBE_SQL,
    P.LIST_ANY_SERVICE,
    P.LIST_ANY_FLEET,
    P.RECEIVE_DAILY_REPORTS,
    P.RECEIVE_WEEKLY_REPORTS,
    P.POST_METABASE_STATIC_EMBED,
    P.GET_ANY_ANALYTICS_DASHBOARD,
    P.POST_ANY_ANALYTICS_DASHBOARD,
    P.PATCH_ANY_ANALYTICS_DASHBOARD,
    P.DELETE_ANY_ANALYTICS_DASHBOARD,
    P.GET_ANY_ANALYTICS_REPORT,
    P.POST_ANY_ANALYTICS_REPORT,
    P.PATCH_ANY_ANALYTICS_REPORT,
    P.DELETE_ANY_ANALYTICS_REPORT,
    P.ARCHIVE_ANY_ANALYTICS_DASHBOARD,
    P.ARCHIVE_ANY_ANALYTICS_REPORT,
    P.GET_ANY_CUSTOM_ANALYTICS_CALCULATION,
    P.GET_ANY_PUBLISHED_TEMPLATE_DASHBOARD,
    P.GET_ANY_PUBLISHED_TEMPLATE_REPORT,
    P.GET_ANY_ANALYTICS_SUBSCRIPTION,
    P.POST_ANY_ANALYTICS_SUBSCRIPTION,
    P.PATCH_ANY_ANALYTICS_SUBSCRIPTION,
    P.ARCHIVE_ANY_ANALYTICS_SUBSCRIPTION,
  ],
  analytics_readonly_v2: [
    ...portalBasePermissions,
    P.LIST_METRICS,
    P.POST_ANY_CUBE_SQL,
    P.LIST_ANY_SERVICE,
    P.LIST_ANY_FLEET,
    P.GET_ANY_ANALYTICS_DASHBOARD,
    P.GET_ANY_ANALYTICS_REPORT,
    P.GET_ANY_PUBLISHED_TEMPLATE_DASHBOARD,
    P.GET_ANY_PUBLISHED_TEMPLATE_REPORT,
    P.GET_ANY_CUSTOM_ANALYTICS_CALCULATION,
  ],
  analytics_sql: [P.ACCESS_SQL_EDITOR, P.POST_ANY_CUBE_SQL, P.GET_ANY_GENERATED_CUBE_SQL],
  analytics_edit_cube_custom_calculation: [
    P.POST_ANY_CUSTOM_ANALYTICS_CALCULATION,
    P.PATCH_ANY_CUSTOM_ANALYTICS_CALCULATION,
    P.ARCHIVE_ANY_CUSTOM_ANALYTICS_CALCULATION,
    P.UNARCHIVE_ANY_CUSTOM_ANALYTICS_CALCULATION,
  ],
})

export const AnalyticsTemplateLibraryPermissionSet = {
  View: 'analytics_template_library_view',
  Write: 'analytics_template_library_write',
  Archive: 'analytics_template_library_archive',
  Delete: 'analytics_template_library_delete',
} as const
export type AnalyticsTemplateLibraryPermissionSet = EnumValue<
  typeof AnalyticsTemplateLibraryPermissionSet
>
/**
 * These permissions are distinct from the GET_ANY_PUBLISHED_TEMPLATE_* ones in the analytics sets,
 * so reading published templates does not bring library access. The third argument repeats all
 * four ids as unassignable; a set added to the record must be added there too if it is to be
 * marked the same way. No set includes another: write carries no GET, and archive does not bring
 * delete.
 */
export const analyticsTemplateLibraryPermissionSetGrouping =
  grouping<AnalyticsTemplateLibraryPermissionSet>(
    'AnalyticsTemplateLibrary',
    {
      analytics_template_library_view: [P.GET_ANY_TEMPLATE_REPORT, P.GET_ANY_TEMPLATE_DASHBOARD],
      analytics_template_library_write: [
        P.POST_ANY_TEMPLATE_REPORT,
        P.PATCH_ANY_TEMPLATE_REPORT,
        P.POST_ANY_TEMPLATE_DASHBOARD,
        P.PATCH_ANY_TEMPLATE_DASHBOARD,
      ],
      analytics_template_library_archive: [
        P.ARCHIVE_ANY_TEMPLATE_REPORT,
        P.ARCHIVE_ANY_TEMPLATE_DASHBOARD,
      ],
      analytics_template_library_delete: [
        P.DELETE_ANY_TEMPLATE_REPORT,
        P.DELETE_ANY_TEMPLATE_DASHBOARD,
      ],
    },
    {
      unassignable: [
        'analytics_template_library_view',
        'analytics_template_library_write',
        'analytics_template_library_archive',
        'analytics_template_library_delete',
      ],
    },
  )

export const MorvaneReportingPermissionSet = {
  View: 'morvane_reporting_view',
  Write: 'morvane_reporting_write',
  Delete: 'morvane_reporting_delete',
  Export: 'morvane_reporting_export',
  CustomExport: 'morvane_reporting_custom_export',
} as const
export type MorvaneReportingPermissionSet = EnumValue<typeof MorvaneReportingPermissionSet>
/**
 * Writing covers both starting a report job and editing templates, while deleting covers templates
 * alone. P.EXPORT_ANY_CUSTOM_OLDMERE_FARE_REPORT sits in its own set, so holding
 * morvane_reporting_export does not grant it. Service and fleet listing come with the view set,
 * not with write or export.
 */
export const morvaneReportingPermissionSetGrouping = grouping<MorvaneReportingPermissionSet>(
  'MorvaneReporting',
  {
    morvane_reporting_view: [
      P.GET_ANY_KESTRIN_REPORT_JOB,
      P.LIST_ANY_SERVICE,
      P.LIST_ANY_FLEET,
      P.GET_ANY_REPORT_TEMPLATE,
    ],
    morvane_reporting_write: [P.POST_ANY_KESTRIN_REPORT_JOB, P.WRITE_ANY_REPORT_TEMPLATE],
    morvane_reporting_delete: [P.DELETE_ANY_REPORT_TEMPLATE],
    morvane_reporting_export: [
      P.EXPORT_ANY_REPORT_TEMPLATE,
      P.EXPORT_ANY_RIDERSHIP_REPORT,
      P.EXPORT_ANY_DRIVER_REPORT,
      P.EXPORT_ANY_DRIVER_METRIC_REPORT,
      P.EXPORT_ANY_NTD_REPORT,
      P.LIST_ANY_FAROVAN_RECEIPT,
      P.EXPORT_ANY_DATA_RETENTION_REPORT,
    ],
    morvane_reporting_custom_export: [P.EXPORT_ANY_CUSTOM_OLDMERE_FARE_REPORT],
  },
)

export const OrviaReportingPermissionSet = {
  View: 'orvia_reporting_view',
  Write: 'orvia_reporting_write',
  Delete: 'orvia_reporting_delete',
  Export: 'orvia_reporting_export',
} as const
export type OrviaReportingPermissionSet = EnumValue<typeof OrviaReportingPermissionSet>
/**
 * Viewing pulls in read access to cases, forms, letters and files as well as report templates, so
 * granting it opens case data beyond the reports themselves. The template permissions are the same
 * ones the Morvane and Quenda sets use; only the set id differs.
 */
export const orviaReportingPermissionSetGrouping = grouping<OrviaReportingPermissionSet>(
  'OrviaReporting',
  {
    orvia_reporting_view: [
      P.GET_ANY_REPORT_TEMPLATE,
      P.GET_ANY_CASE,
      P.LIST_ANY_CUSTOM_FIELD,
      P.GET_ANY_FILE,
      P.LIST_ANY_CASE_STATUS,
      P.GET_ANY_CASE_FORM,
      P.GET_ANY_CASE_TYPE,
      P.LIST_ANY_CASE_TYPE,
      P.GET_ANY_CASE_LETTER,
      P.GET_ANY_FORM,
      P.GET_ANY_FORM_CONTENT,
      P.LIST_ANY_FORM_CONTENT,
      P.GET_ANY_LETTER,
    ],
    orvia_reporting_write: [P.WRITE_ANY_REPORT_TEMPLATE],
    orvia_reporting_delete: [P.DELETE_ANY_REPORT_TEMPLATE],
    orvia_reporting_export: [
      P.EXPORT_ANY_REPORT_TEMPLATE,
      P.EXPORT_ANY_ALL_CASES_REPORT,
      P.EXPORT_ANY_CASE_ACTIVITY_LOG_REPORT,
      P.EXPORT_ANY_DATA_RETENTION_REPORT,
    ],
  },
)

export const QuendaReportingPermissionSet = {
  View: 'quenda_reporting_view',
  Write: 'quenda_reporting_write',
  Delete: 'quenda_reporting_delete',
  Export: 'quenda_reporting_export',
} as const
export type QuendaReportingPermissionSet = EnumValue<typeof QuendaReportingPermissionSet>
/**
 * The view, write and delete lists match the Orvia ones entry for entry, so a change to one
 * usually raises the question of the other. Export is where they part: the all-cases and
 * activity-log reports have their own Quenda permissions, while template and data retention
 * exports are shared.
 */
export const quendaReportingPermissionSetGrouping = grouping<QuendaReportingPermissionSet>(
  'QuendaReporting',
  {
    quenda_reporting_view: [
      P.GET_ANY_REPORT_TEMPLATE,
      P.GET_ANY_CASE,
      P.LIST_ANY_CUSTOM_FIELD,
      P.GET_ANY_FILE,
      P.LIST_ANY_CASE_STATUS,
      P.GET_ANY_CASE_FORM,
      P.GET_ANY_CASE_TYPE,
      P.LIST_ANY_CASE_TYPE,
      P.GET_ANY_CASE_LETTER,
      P.GET_ANY_FORM,
      P.GET_ANY_FORM_CONTENT,
      P.LIST_ANY_FORM_CONTENT,
      P.GET_ANY_LETTER,
    ],
    quenda_reporting_write: [P.WRITE_ANY_REPORT_TEMPLATE],
    quenda_reporting_delete: [P.DELETE_ANY_REPORT_TEMPLATE],
    quenda_reporting_export: [
      P.EXPORT_ANY_REPORT_TEMPLATE,
      P.EXPORT_ANY_QUENDA_ALL_CASES_REPORT,
      P.EXPORT_ANY_QUENDA_CASE_ACTIVITY_LOG_REPORT,
      P.EXPORT_ANY_DATA_RETENTION_REPORT,
    ],
  },
)

export const VantriPermissionSet = { Access: 'vantri_access' } as const
export type VantriPermissionSet = EnumValue<typeof VantriPermissionSet>
/**
 * A single set grants reading and changing alike, so there is no view-only level to hand out.
 * Fixed routes have GET and DELETE but no write permission of their own; the one POST beside them
 * is for GTFS. P.WRITE_ANY_VANTRI_FLEET and P.WRITE_ANY_VANTRI_SERVICE_FLEET are separate
 * permissions, and both are listed.
 */
export const vantriPermissionSetGrouping = grouping<VantriPermissionSet>('Vantri', {
  vantri_access: [
    ...portalBasePermissions,
    P.GET_ANY_PROJECT,
    P.WRITE_ANY_PROJECT,
    P.DELETE_ANY_PROJECT,
    P.GET_ANY_VANTRI_SERVICE,
    P.POST_ANY_VANTRI_SERVICE,
    P.PATCH_ANY_VANTRI_SERVICE,
    P.DELETE_ANY_VANTRI_SERVICE,
    P.GET_ANY_VANTRI_ZONE,
    P.POST_ANY_VANTRI_ZONE,
    P.PATCH_ANY_VANTRI_ZONE,
    P.DELETE_ANY_VANTRI_ZONE,
    P.GET_KPI_PREDICTION,
    P.GET_SAMPLE_TRIPS,
    P.POST_ZONE_SUMMARY,
    P.POST_ROI_CALCULATION,
    P.GET_ANY_DATASET,
    P.LIST_ANY_DATASET_HEATMAP_POINTS,
    P.LIST_ANY_DATASET_POINTS,
    P.LIST_ANY_DATASET_POLYGON,
    P.POST_ANY_DATASET_POLYGON,
    P.GET_ANY_DEMAND_SEGMENT,
    P.WRITE_ANY_DEMAND_SEGMENT,
    P.DELETE_ANY_DEMAND_SEGMENT,
    P.LIST_ANY_GTFS_FILES,
    P.POST_ANY_VANTRI_FIXED_ROUTE_GTFS,
    P.GET_ANY_VANTRI_FIXED_ROUTE,
    P.DELETE_ANY_VANTRI_FIXED_ROUTE,
    P.GET_ANY_VANTRI_FIXED_ROUTE_STOP,
    P.GET_ANY_VANTRI_FIXED_ROUTE_STOP_CONNECTION,
    P.GET_ANY_VANTRI_FLEET,
    P.WRITE_ANY_VANTRI_FLEET,
    P.DELETE_ANY_VANTRI_FLEET,
    P.WRITE_ANY_VANTRI_SERVICE_FLEET,
    P.LIST_ANY_VANTRI_SERVICE_FLEET,
    P.DELETE_ANY_VANTRI_SERVICE_FLEET,
    P.GET_ANY_VANTRI_STOP,
    P.POST_ANY_VANTRI_STOP,
    P.PATCH_ANY_VANTRI_STOP,
    P.DELETE_ANY_VANTRI_STOP,
    P.LIST_ANY_HISTORIC_TRIP_DATASET,
    P.POST_ANY_HISTORIC_TRIP_DATASET,
    P.DELETE_ANY_HISTORIC_TRIP_DATASET,
    P.LIST_ANY_CUSTOM_FIELD,
  ],
})
