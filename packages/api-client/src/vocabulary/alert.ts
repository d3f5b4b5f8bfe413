import { PermissionType } from '@quillon/permissions/PermissionType'
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'
import { MINUTE } from '@quillon/time/units'

import { ProductType } from './product'

export const AlertType = defineEnum([
  'noScheduledDuties',
  'lateDuties',
  'lateDutyStart',
  'needVehicleLocationUpdate',
  'negativeReviewPosted',
  'positiveCommentReviewPosted',
  'noShowCancellation',
  'systemAtCapacity',
  'noDriversAvailable',
  'idleVehicle',
  'strandedRequestsDetected',
  'simultaneousDriverLogin',
  'recurringTripFailure',
  'caseAssignment',
  'importErrors',
  'workflowAdminNotification',
  'workflowIssues',
  'tripsInRestrictedArea',
  'userMentioned',
  'eamWorkOrderCompleted',
  'eamServiceReminderOverdue',
  'eamServiceReminderDueSoon',
  'eamLowPartsInventory',
  'eamIssueCreated',
  'deadlineBreached',
])
export type AlertType = EnumValue<typeof AlertType>

export const AlertDeliveryMethod = defineEnum(['admin', 'email'])
export type AlertDeliveryMethod = EnumValue<typeof AlertDeliveryMethod>

export const LATE_DUTIES_THRESHOLD_S = 10 * MINUTE
export const LATE_DUTY_START_THRESHOLD_S = 5 * MINUTE
export const NEED_VEHICLE_LOCATION_UPDATE_THRESHOLD_S = 5 * MINUTE
export const SYSTEM_AT_CAPACITY_THRESHOLD_S = 20 * MINUTE
export const IDLE_VEHICLE_THRESHOLD_S = 10 * MINUTE

type AlertTraits = {
  label: string
  /** Who may subscribe to alerts at all may receive those that name no permission. */
  permission?: PermissionType
  product?: ProductType
  thresholdS?: number
}

const alerts: Readonly<Record<AlertType, AlertTraits>> = {
  noScheduledDuties: {
    label: 'No Scheduled Duties',
    permission: PermissionType.RECEIVE_NO_SCHEDULED_DUTIES_ALERT,
    product: ProductType.Morvane,
  },
  lateDuties: {
    label: 'Late Duty',
    permission: PermissionType.RECEIVE_LATE_DUTIES_ALERT,
    product: ProductType.Morvane,
    thresholdS: LATE_DUTIES_THRESHOLD_S,
  },
  lateDutyStart: {
    label: 'Late Duty Start',
    permission: PermissionType.RECEIVE_LATE_DUTY_START_ALERT,
    product: ProductType.Morvane,
    thresholdS: LATE_DUTY_START_THRESHOLD_S,
  },
  needVehicleLocationUpdate: {
    label: 'Lost Vehicle Location',
    permission: PermissionType.RECEIVE_NEED_VEHICLE_LOCATION_UPDATE_ALERT,
    product: ProductType.Morvane,
    thresholdS: NEED_VEHICLE_LOCATION_UPDATE_THRESHOLD_S,
  },
  negativeReviewPosted: {
    label: 'Negative Review Posted',
    permission: PermissionType.RECEIVE_NEGATIVE_REVIEW_POSTED_ALERT,
    product: ProductType.Morvane,
  },
  positiveCommentReviewPosted: {
    label: 'Positive Review Posted With Comment',
    permission: PermissionType.RECEIVE_POSITIVE_COMMENT_REVIEW_POSTED_ALERT,
    product: ProductType.Morvane,
  },
  noShowCancellation: {
    label: 'No Show Cancellation',
    permission: PermissionType.RECEIVE_NO_SHOW_CANCELLATION_ALERT,
    product: ProductType.Morvane,
  },
  systemAtCapacity: {
    label: 'System At Capacity',
    permission: PermissionType.RECEIVE_SYSTEM_AT_CAPACITY_ALERT,
    product: ProductType.Morvane,
    thresholdS: SYSTEM_AT_CAPACITY_THRESHOLD_S,
  },
  noDriversAvailable: {
    label: 'No Drivers Available',
    permission: PermissionType.RECEIVE_NO_DRIVERS_AVAILABLE_ALERT,
    product: ProductType.Morvane,
  },
  idleVehicle: {
    label: 'Idle Vehicle',
    permission: PermissionType.RECEIVE_IDLE_VEHICLE_ALERT,
    product: ProductType.Morvane,
    thresholdS: IDLE_VEHICLE_THRESHOLD_S,
  },
  strandedRequestsDetected: {
    label: 'Stranded Requests Detected',
    permission: PermissionType.RECEIVE_STRANDED_REQUESTS_ALERT,
    product: ProductType.Morvane,
  },
  simultaneousDriverLogin: {
    label: 'Simultaneous Driver Login',
    permission: PermissionType.RECEIVE_SIMULTANEOUS_DRIVER_LOGIN_ALERT,
    product: ProductType.Morvane,
  },
  recurringTripFailure: {
    label: 'Recurring Trip Failure',
    permission: PermissionType.RECEIVE_RECURRING_TRIP_FAILURE_ALERT,
    product: ProductType.Morvane,
  },
  caseAssignment: {
    label: 'Case Assignment',
    permission: PermissionType.RECEIVE_CASE_ASSIGNMENT_ALERT,
    product: ProductType.Eligibility,
  },
  importErrors: { label: 'Import Errors' },
  workflowAdminNotification: { label: 'Custom Workflow Notification' },
  workflowIssues: { label: 'Workflow Issues' },
  tripsInRestrictedArea: {
    label: 'Trips in Restricted Area',
    permission: PermissionType.RECEIVE_TRIPS_IN_RESTRICTED_AREA_ALERT,
    product: ProductType.Morvane,
  },
  userMentioned: { label: 'User Mentioned' },
  eamWorkOrderCompleted: {
    label: 'EAM Work Order Completed',
    permission: PermissionType.RECEIVE_EAM_WORK_ORDER_COMPLETED_ALERT,
    product: ProductType.Eam,
  },
  eamServiceReminderOverdue: {
    label: 'EAM Service Reminder Overdue',
    permission: PermissionType.RECEIVE_EAM_SERVICE_REMINDER_OVERDUE_ALERT,
    product: ProductType.Eam,
  },
  eamServiceReminderDueSoon: {
    label: 'EAM Service Reminder Due Soon',
    permission: PermissionType.RECEIVE_EAM_SERVICE_REMINDER_DUE_SOON_ALERT,
    product: ProductType.Eam,
  },
  eamLowPartsInventory: {
    label: 'EAM Low Parts Inventory',
    permission: PermissionType.RECEIVE_EAM_LOW_PARTS_INVENTORY_ALERT,
    product: ProductType.Eam,
  },
  eamIssueCreated: {
    label: 'EAM Issue Created',
    permission: PermissionType.RECEIVE_EAM_ISSUE_CREATED_ALERT,
    product: ProductType.Eam,
  },
  deadlineBreached: {
    label: 'Deadline Breached',
    permission: PermissionType.RECEIVE_DEADLINE_BREACHED_ALERT,
    product: ProductType.Eligibility,
  },
}

/** The platform can raise alerts that this vocabulary doesn't have yet. */
const traitsOf = (alertType: AlertType): AlertTraits | undefined => alerts[alertType]

/** An organisation's workflows can name their own notification. */
export function alertTypeToLabel(alertType: AlertType, customLabel?: string) {
  const isCustom = alertType === AlertType.WorkflowAdminNotification && customLabel
  return isCustom ? customLabel : traitsOf(alertType)?.label
}

/** The permission that a user needs to receive the alert. */
export function alertTypeToPermission(alertType: AlertType) {
  return traitsOf(alertType)?.permission ?? PermissionType.POST_OWN_ALERT_SUBSCRIPTION
}

export function alertTypeToSpecificProduct(alertType: AlertType) {
  return traitsOf(alertType)?.product ?? null
}

/** Seconds that something may last before its alert is raised; null for what is reported at once. */
export const alertThresholdS = Object.fromEntries(
  Object.values(AlertType).map((alertType) => [alertType, alerts[alertType].thresholdS ?? null]),
) as Readonly<Record<AlertType, number | null>>
