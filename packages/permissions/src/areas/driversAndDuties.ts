/*
 * Sets for drivers, their breaks, duties and vehicles are defined here, again as a const of
 * strings, a derived type and a grouping table. The driver set differs from the rest: it is
 * assembled from sets of the administration and fares areas plus a long list of its own. Those
 * spreads run while this module loads, so both imported modules must have finished by then, and
 * neither can import from here without creating a cycle. Several permissions are repeated across
 * sets by hand, so changing one list doesn't change its neighbours.
 */
import type { EnumValue } from '@quillon/schema/defineEnum'

import { grouping } from '../PermissionSetGrouping'
import { PermissionType as P } from '../PermissionType'
import { organizationPermissionSetGrouping, userOwnPermissionSetGrouping } from './administration'
import { paymentMethodTypePermissionSetGrouping } from './fares'

export const DriverPermissionSet = { Driver: 'driver' } as const
export type DriverPermissionSet = EnumValue<typeof DriverPermissionSet>
/**
 * One set describes everything a driver gets. The spread entries follow their source, so a
 * permission added to payment_method_type_view, for example, also reaches drivers. The source sets
 * are read through the active property of their groupings, which means that renaming a set there
 * breaks the lookup here. The set is marked unassignable in the options, by the same string that
 * keys the table.
 */
export const driverPermissionSetGrouping = grouping<DriverPermissionSet>(
  'Driver',
  {
    driver: [
      ...organizationPermissionSetGrouping.active.organization_view_own,
      ...organizationPermissionSetGrouping.active.organization_view_configuration,
      ...organizationPermissionSetGrouping.active.organization_view_custom_schemas,
      ...userOwnPermissionSetGrouping.active.user_own_user,
      ...userOwnPermissionSetGrouping.active.user_own_driver,
      ...paymentMethodTypePermissionSetGrouping.active.payment_method_type_view,
      P.POST_UPLOAD_PHOTO,
      P.CAN_USE_DRIVER_APP,
      P.WRITE_OWN_DUTY,
      P.GET_ANY_FLEET,
      P.GET_ANY_STOP,
      P.LIST_ANY_STOP,
      P.GET_ANY_SERVICE,
      P.LIST_ANY_SERVICE,
      P.GET_ESTIMATE_SERVICES,
      P.POST_DOPS_COMPLETE_SLOT,
      P.POST_DOPS_COMPLETE_DUTY,
      P.POST_DOPS_START_DRIVER_BREAK,
      P.POST_DOPS_ARRIVE_AT_SLOTS,
      P.GET_OWN_SLOT,
      P.POST_OWN_DUTY_VL,
      P.GET_OWN_LAST_DUTY_VL,
      P.GET_OWN_DUTY,
      P.LIST_OWN_DUTY,
      P.GET_OWN_VEHICLE,
      P.WRITE_OWN_VEHICLE,
      P.GET_ANY_VEHICLE,
      P.LIST_ANY_VEHICLE,
      P.GET_OWN_DRIVER_BREAK,
      P.POST_DOPS_UPDATE_OFFER,
      P.GET_DOPS_FLAGDOWN_ESTIMATE,
      P.POST_DOPS_FLAGDOWN_REQUEST,
      P.GET_DOPS_FLAGDOWN_REQUEST,
      P.GET_DOPS_RIDER,
      P.POST_DOPS_VOIP_ACCESS_TOKEN,
      P.POST_DOPS_COMMS_ACCESS_TOKEN,
      P.POST_DOPS_DRIVER_RIDER_CALL_EVENT,
      P.LIST_DOPS_PAST_REQUESTS,
      P.GET_DOPS_EARNINGS_SUMMARY,
      P.LIST_ANY_SERVICE_FLEET,
      P.CAN_OPERATE_ORGANIZATION_VEHICLE,
      P.POST_OWN_REQUEST_CANCELLATION_AS_DRIVER,
      P.GET_OWN_REVIEW,
      P.POST_OWN_REVIEW,
      P.LIST_OWN_DEVICE,
      P.WRITE_OWN_DEVICE,
      P.DELETE_OWN_DEVICE,
      P.GET_AUTOCOMPLETE_SUGGESTIONS,
      P.GET_PLACE_DETAILS,
      P.GET_REVERSE_GEOCODE,
      P.PATCH_ANY_REQUEST_METADATA,
      P.GET_OWN_REQUEST_PAYMENT_OPTIONS,
      P.PATCH_OWN_REQUEST,
      P.GET_OWN_VEHICLE_INSPECTION,
      P.WRITE_OWN_VEHICLE_INSPECTION,
      P.GET_ANY_VEHICLE_TYPE,
      P.GET_ANY_VEHICLE_INSPECTION_TEMPLATE,
      P.GET_ANY_FILE,
      P.GET_ANY_EAM_INSPECTION_FORM,
      P.WRITE_ANY_EAM_INSPECTION,
      P.WRITE_ANY_EAM_PHOTO,
      P.GET_ANY_EAM_ASSET,
      P.GET_ANY_QUICK_REPLY,
      P.GET_OWN_DISPATCH_CONVERSATION,
      P.WRITE_OWN_DISPATCH_CONVERSATION,
      P.GET_ANY_DISPATCH_CONVERSATION,
      P.GET_ANY_DISPATCH_MESSAGE,
      P.WRITE_ANY_DISPATCH_MESSAGE,
      P.POST_DOPS_SLOT_NAVIGATION_STARTED_EVENT,
      P.GENERATE_OWN_USER_ORG_TOKENS,
    ],
  },
  { unassignable: ['driver'] },
)

/**
 * WriteReason maps to 'driver_break_reason_new', although that set covers changing reasons as well
 * as adding them.
 */
export const DriverBreakPermissionSet = {
  View: 'driver_break_view',
  Write: 'driver_break_write',
  ViewReason: 'driver_break_reason_view',
  WriteReason: 'driver_break_reason_new',
} as const
export type DriverBreakPermissionSet = EnumValue<typeof DriverBreakPermissionSet>
/**
 * Breaks and break reasons are separate resources, each with a read and a write set. The duty sets
 * repeat all of these permissions: duty_view lists both reads and duty_edit lists the four writes.
 * Taking the break sets from a role that keeps duty_edit therefore doesn't take away its right to
 * change breaks.
 */
export const driverBreakPermissionSetGrouping = grouping<DriverBreakPermissionSet>('DriverBreak', {
  driver_break_view: [P.GET_ANY_DRIVER_BREAK],
  driver_break_write: [P.WRITE_ANY_DRIVER_BREAK, P.CANCEL_ANY_DRIVER_BREAK],
  driver_break_reason_view: [P.GET_ANY_DRIVER_BREAK_REASON],
  driver_break_reason_new: [P.POST_ANY_DRIVER_BREAK_REASON, P.PATCH_ANY_DRIVER_BREAK_REASON],
})

export const DriverUserPermissionSet = {
  View: 'driver_user_view',
  Edit: 'driver_user_edit',
  Delete: 'driver_user_delete',
  Import: 'driver_user_import',
  Export: 'driver_user_export',
  WriteDriverBehaviour: 'driver_user_write_driver_behaviour',
} as const
export type DriverUserPermissionSet = EnumValue<typeof DriverUserPermissionSet>
/**
 * Editing includes POST_ANY_DRIVER, so the right to create drivers comes with the right to change
 * them; there is no separate set for new ones. Viewing also brings what a driver's page refers to,
 * such as custom fields, files, behaviour and provider. Writing behaviour stays apart from
 * editing, so a role can have either without the other.
 */
export const driverUserPermissionSetGrouping = grouping<DriverUserPermissionSet>('DriverUser', {
  driver_user_view: [
    P.GET_ANY_DRIVER,
    P.LIST_ANY_DRIVER,
    P.LIST_ANY_CUSTOM_FIELD,
    P.GET_ANY_FILE,
    P.GET_ANY_DRIVER_BEHAVIOUR,
    P.GET_ANY_PROVIDER,
  ],
  driver_user_edit: [P.POST_ANY_DRIVER, P.PATCH_ANY_DRIVER, P.POST_UPLOAD_PHOTO, P.POST_ANY_FILE],
  driver_user_delete: [P.DELETE_ANY_DRIVER, P.DELETE_ANY_MULTIPLE_DRIVERS],
  driver_user_import: [P.IMPORT_ANY_DRIVER],
  driver_user_export: [P.EXPORT_ANY_DRIVER],
  driver_user_write_driver_behaviour: [P.WRITE_ANY_DRIVER_BEHAVIOUR],
})

/**
 * Every action on a duty has its own string, and those for slots, vehicle location and
 * conversations sit in the same enum. The order here differs from the table's, which has no effect
 * because entries are matched by key.
 */
export const DutyPermissionSet = {
  View: 'duty_view',
  New: 'duty_new',
  Edit: 'duty_edit',
  Delete: 'duty_delete',
  Cancel: 'duty_cancel',
  Import: 'duty_import',
  Export: 'duty_export',
  InitiateTriggeredOptimization: 'duty_initiate_triggered_optimization',
  AssignAdmin: 'duty_assign_admin',
  CompleteSlot: 'duty_complete_slot',
  ViewVehicleLocation: 'duty_view_vehicle_location',
  StartDriverConversation: 'duty_start_driver_conversation',
  ViewDriverConversation: 'duty_view_driver_conversation',
  ViewDriverConversationAnalysis: 'duty_view_driver_conversation_analysis',
  WriteDriverConversationAnalysis: 'duty_write_driver_conversation_analysis',
} as const
export type DutyPermissionSet = EnumValue<typeof DutyPermissionSet>
/**
 * Single and bulk permissions travel together: duty_new, duty_cancel and duty_delete each pair the
 * one-duty permission with its MULTIPLE form, so a role can't get one without the other here.
 * Route assignments are split between sets, with listing under duty_view and adding or removing
 * under duty_edit. Cancelling and deleting stay separate, so a role may cancel duties without
 * being able to delete them. Starting a driver conversation grants only the dispatcher comms
 * permissions, while reading one needs duty_view_driver_conversation.
 */
export const dutyPermissionSetGrouping = grouping<DutyPermissionSet>('Duty', {
  duty_view: [
    P.GET_ANY_DUTY,
    P.LIST_ANY_DUTY,
    P.LIST_ANY_SLOT,
    P.GET_ANY_SLOT,
    P.LIST_ANY_CUSTOM_FIELD,
    P.GET_ANY_FILE,
    P.LIST_ANY_ROUTE_ASSIGNMENT,
    P.LIST_ANY_ROUTE_ASSIGNMENT_STATE,
    P.GET_ANY_DRIVER_BREAK,
    P.GET_ANY_DRIVER_BREAK_REASON,
  ],
  duty_new: [P.POST_ANY_DUTY, P.POST_ANY_MULTIPLE_DUTIES],
  duty_edit: [
    P.PATCH_ANY_DUTY,
    P.POST_ANY_ROUTE_ASSIGNMENT,
    P.DELETE_ANY_ROUTE_ASSIGNMENT,
    P.WRITE_ANY_DRIVER_BREAK,
    P.CANCEL_ANY_DRIVER_BREAK,
    P.POST_ANY_DRIVER_BREAK_REASON,
    P.PATCH_ANY_DRIVER_BREAK_REASON,
  ],
  duty_cancel: [P.CANCEL_ANY_DUTY, P.CANCEL_ANY_MULTIPLE_DUTIES],
  duty_delete: [P.DELETE_ANY_DUTY, P.DELETE_ANY_MULTIPLE_DUTIES],
  duty_import: [P.IMPORT_ANY_DUTY],
  duty_export: [P.EXPORT_ANY_DUTY],
  duty_initiate_triggered_optimization: [P.POST_ANY_TRIGGERED_OPTIMIZATION],
  duty_view_vehicle_location: [P.GET_ANY_VL, P.GET_ANY_LAST_DUTY_VL],
  duty_complete_slot: [P.COMPLETE_ANY_SLOT],
  duty_start_driver_conversation: [
    P.POST_DISPATCHER_COMMS_ACCESS_TOKEN,
    P.POST_DISPATCHER_COMMS_UPDATE_MESSAGE_ATTRIBUTES,
  ],
  duty_view_driver_conversation: [P.GET_ANY_DUTY_CONVERSATION],
  duty_assign_admin: [P.POST_ANY_DUTY_ADMIN_ASSIGNMENT],
  duty_view_driver_conversation_analysis: [P.GET_ANY_DUTY_CONVERSATION_ANALYSIS],
  duty_write_driver_conversation_analysis: [P.WRITE_ANY_DUTY_CONVERSATION_ANALYSIS],
})

export const DutyDelayPermissionSet = { View: 'duty_delay_view' } as const
export type DutyDelayPermissionSet = EnumValue<typeof DutyDelayPermissionSet>
/**
 * A single read set; delays have no write counterpart in this table.
 */
export const dutyDelayPermissionSetGrouping = grouping<DutyDelayPermissionSet>('DutyDelay', {
  duty_delay_view: [P.GET_ANY_DUTY_DELAY],
})

export const DutyRequestOfferPermissionSet = { View: 'duty_request_offer_view' } as const
export type DutyRequestOfferPermissionSet = EnumValue<typeof DutyRequestOfferPermissionSet>
/**
 * Offers can be read through this set, but duty_view doesn't include them, so seeing duties alone
 * isn't enough.
 */
export const dutyRequestOfferPermissionSetGrouping = grouping<DutyRequestOfferPermissionSet>(
  'DutyRequestOffer',
  {
    duty_request_offer_view: [P.GET_ANY_DUTY_REQUEST_OFFER],
  },
)

/**
 * This list is shared by the two inspection sets below and has to stay above them, since a const
 * can't be read before its declaration has run. Besides inspections and templates it holds reads
 * for drivers, vehicles, duties and custom fields, so inspection access works without the separate
 * view sets for those.
 */
const viewInspection = [
  P.GET_ANY_VEHICLE_INSPECTION,
  P.GET_ANY_VEHICLE_INSPECTION_TEMPLATE,
  P.LIST_ANY_VEHICLE_INSPECTION_TEMPLATE,
  P.GET_ANY_DRIVER,
  P.GET_ANY_VEHICLE,
  P.GET_ANY_DUTY,
  P.LIST_ANY_DRIVER,
  P.LIST_ANY_VEHICLE,
  P.LIST_ANY_DUTY,
  P.LIST_ANY_CUSTOM_FIELD,
]
export const VehiclePermissionSet = {
  View: 'vehicle_view',
  New: 'vehicle_new',
  Edit: 'vehicle_edit',
  Import: 'vehicle_import',
  Export: 'vehicle_export',
  ViewInspection: 'vehicle_view_inspection',
  ManageInspection: 'vehicle_manage_inspection',
} as const
export type VehiclePermissionSet = EnumValue<typeof VehiclePermissionSet>
/**
 * Managing inspections contains viewing them: three write permissions plus the ten shared reads
 * make thirteen. The other write sets here don't do this; vehicle_edit, for instance, holds
 * PATCH_ANY_VEHICLE alone. The view set uses the shared array itself while the manage set spreads
 * its elements into a new one, so add permissions in the declaration rather than by changing the
 * array later. WRITE_ANY_CUSTOM_FIELD isn't limited to inspections by its name, so it deserves
 * care when this set is handed out.
 */
export const vehiclePermissionSetGrouping = grouping<VehiclePermissionSet>('Vehicle', {
  vehicle_view: [P.GET_ANY_VEHICLE, P.LIST_ANY_VEHICLE, P.GET_ANY_PROVIDER],
  vehicle_new: [P.POST_ANY_VEHICLE],
  vehicle_edit: [P.PATCH_ANY_VEHICLE],
  vehicle_import: [P.IMPORT_ANY_VEHICLE],
  vehicle_export: [P.EXPORT_ANY_VEHICLE],
  vehicle_manage_inspection: [
    P.WRITE_ANY_VEHICLE_INSPECTION,
    P.WRITE_ANY_VEHICLE_INSPECTION_TEMPLATE,
    P.WRITE_ANY_CUSTOM_FIELD,
    ...viewInspection,
  ],
  vehicle_view_inspection: viewInspection,
})

export const VehicleTypePermissionSet = {
  View: 'vehicle_type_view',
  Write: 'vehicle_type_write',
  Delete: 'vehicle_type_delete',
} as const
export type VehicleTypePermissionSet = EnumValue<typeof VehicleTypePermissionSet>
/**
 * Deleting is kept out of vehicle_type_write, so a role that maintains types can't remove them
 * unless it also has the delete set.
 */
export const vehicleTypePermissionSetGrouping = grouping<VehicleTypePermissionSet>('VehicleType', {
  vehicle_type_view: [P.GET_ANY_VEHICLE_TYPE, P.LIST_ANY_VEHICLE_TYPE],
  vehicle_type_write: [P.WRITE_ANY_VEHICLE_TYPE],
  vehicle_type_delete: [P.DELETE_ANY_VEHICLE_TYPE],
})
