/*
 * Declares the EAM permission sets, one block per kind of record, and maps each set id to the
 * permissions it grants. As a rule a write set holds just the write permission, so a role that
 * must also read needs the view set beside it; energy entries and settings depart from this by
 * repeating their reads. P.WRITE_ANY_EAM_PHOTO has no set of its own and arrives through the write
 * sets of records that carry it. Some blocks also export the grouping's active property under a
 * shorter name. No grouping here passes an unassignable list.
 */
import type { EnumValue } from '@quillon/schema/defineEnum'

import { grouping } from '../PermissionSetGrouping'
import { PermissionType as P } from '../PermissionType'

export const EamAssetPermissionSet = {
  View: 'eam_asset_view',
  Write: 'eam_asset_write',
  ManageGroups: 'eam_asset_manage_groups',
  Archive: 'eam_asset_archive',
  Unarchive: 'eam_asset_unarchive',
} as const
export type EamAssetPermissionSet = EnumValue<typeof EamAssetPermissionSet>
/**
 * Group handling is split unevenly: eam_asset_view reads both assets and groups, but changing a
 * group needs eam_asset_manage_groups, since eam_asset_write covers only assets and photos.
 * Archive and unarchive are separate sets, so a role can be allowed to retire an asset without
 * being able to bring it back.
 */
export const eamAssetPermissionSetGrouping = grouping<EamAssetPermissionSet>('EamAsset', {
  eam_asset_view: [P.GET_ANY_EAM_ASSET, P.GET_ANY_EAM_ASSET_GROUP],
  eam_asset_write: [P.WRITE_ANY_EAM_ASSET, P.WRITE_ANY_EAM_PHOTO],
  eam_asset_manage_groups: [P.WRITE_ANY_EAM_ASSET_GROUP],
  eam_asset_archive: [P.ARCHIVE_ANY_EAM_ASSET],
  eam_asset_unarchive: [P.UNARCHIVE_ANY_EAM_ASSET],
})

export const EamContactPermissionSet = {
  View: 'eam_contact_view',
  Write: 'eam_contact_write',
} as const
export type EamContactPermissionSet = EnumValue<typeof EamContactPermissionSet>
export const eamContactPermissionSetGrouping = grouping<EamContactPermissionSet>('EamContact', {
  eam_contact_view: [P.GET_ANY_EAM_CONTACT],
  eam_contact_write: [P.WRITE_ANY_EAM_CONTACT],
})
/**
 * Read from the grouping once, when the module loads, so this name keeps pointing at that value
 * even if the property were later reassigned. The name differs from EamContactPermissionSet only
 * in its ending, but that one holds the set ids.
 */
export const EamContactPermissions = eamContactPermissionSetGrouping.active

/**
 * ManageTypes breaks the prefix shared by its siblings: its value is eam_energy_type_manage, not
 * eam_energy_entry_something. Code that picks out these ids by the eam_energy_entry_ prefix would
 * miss it.
 */
export const EamEnergyEntryPermissionSet = {
  View: 'eam_energy_entry_view',
  Write: 'eam_energy_entry_write',
  Import: 'eam_energy_entry_import',
  Export: 'eam_energy_entry_export',
  ManageTypes: 'eam_energy_type_manage',
} as const
export type EamEnergyEntryPermissionSet = EnumValue<typeof EamEnergyEntryPermissionSet>
/**
 * Write, import and export each repeat the three reads of the view set, so any one of them works
 * without it. They do not include one another: a role with only eam_energy_entry_import gets those
 * three reads plus P.IMPORT_ANY_EAM_ENERGY_ENTRY, four permissions in all, and not
 * P.WRITE_ANY_EAM_ENERGY_ENTRY. A new read needed by entries has to be added to all four lists.
 * Managing types reads types only, with neither entries nor units.
 */
export const eamEnergyEntryPermissionSetGrouping = grouping<EamEnergyEntryPermissionSet>(
  'EamEnergyEntry',
  {
    eam_energy_entry_view: [
      P.GET_ANY_EAM_ENERGY_ENTRY,
      P.GET_ANY_EAM_ENERGY_TYPE,
      P.GET_ANY_EAM_UNIT,
    ],
    eam_energy_entry_write: [
      P.GET_ANY_EAM_ENERGY_ENTRY,
      P.GET_ANY_EAM_ENERGY_TYPE,
      P.GET_ANY_EAM_UNIT,
      P.WRITE_ANY_EAM_ENERGY_ENTRY,
    ],
    eam_energy_entry_import: [
      P.GET_ANY_EAM_ENERGY_ENTRY,
      P.GET_ANY_EAM_ENERGY_TYPE,
      P.GET_ANY_EAM_UNIT,
      P.IMPORT_ANY_EAM_ENERGY_ENTRY,
    ],
    eam_energy_entry_export: [
      P.GET_ANY_EAM_ENERGY_ENTRY,
      P.GET_ANY_EAM_ENERGY_TYPE,
      P.GET_ANY_EAM_UNIT,
      P.EXPORT_ANY_EAM_ENERGY_ENTRY,
    ],
    eam_energy_type_manage: [P.GET_ANY_EAM_ENERGY_TYPE, P.WRITE_ANY_EAM_ENERGY_TYPE],
  },
)

export const EamInspectionPermissionSet = {
  View: 'eam_inspection_view',
  Write: 'eam_inspection_write',
} as const
export type EamInspectionPermissionSet = EnumValue<typeof EamInspectionPermissionSet>
/**
 * The photo permission is included because it is not tied to a record kind; the same
 * P.WRITE_ANY_EAM_PHOTO is granted by the asset, issue, service entry and work order write sets.
 * Taking it out of one list has no effect on a role that holds another of them.
 */
export const eamInspectionPermissionSetGrouping = grouping<EamInspectionPermissionSet>(
  'EamInspection',
  {
    eam_inspection_view: [P.GET_ANY_EAM_INSPECTION],
    eam_inspection_write: [P.WRITE_ANY_EAM_INSPECTION, P.WRITE_ANY_EAM_PHOTO],
  },
)

export const EamInspectionFormPermissionSet = {
  View: 'eam_inspection_form_view',
  Write: 'eam_inspection_form_write',
} as const
export type EamInspectionFormPermissionSet = EnumValue<typeof EamInspectionFormPermissionSet>
/**
 * Forms are kept apart from the inspections above, so being able to write inspections does not
 * allow changing the forms, nor does eam_inspection_view grant reading them.
 */
export const eamInspectionFormPermissionSetGrouping = grouping<EamInspectionFormPermissionSet>(
  'EamInspectionForm',
  {
    eam_inspection_form_view: [P.GET_ANY_EAM_INSPECTION_FORM],
    eam_inspection_form_write: [P.WRITE_ANY_EAM_INSPECTION_FORM],
  },
)

export const EamInventoryPermissionSet = {
  View: 'eam_inventory_view',
  Adjust: 'eam_inventory_adjust',
  DraftAdjust: 'eam_inventory_draft_adjust',
} as const
export type EamInventoryPermissionSet = EnumValue<typeof EamInventoryPermissionSet>
/**
 * Adjusting includes the draft permission, so eam_inventory_adjust covers what
 * eam_inventory_draft_adjust grants, while the reverse does not hold: a draft-only role lacks
 * P.WRITE_ANY_EAM_INVENTORY_ADJUSTMENT. Neither of them reads inventory. The low-parts alert is
 * tied to viewing, so a role that only adjusts is not granted it.
 */
export const eamInventoryPermissionSetGrouping = grouping<EamInventoryPermissionSet>(
  'EamInventory',
  {
    eam_inventory_view: [P.GET_ANY_EAM_INVENTORY, P.RECEIVE_EAM_LOW_PARTS_INVENTORY_ALERT],
    eam_inventory_adjust: [
      P.WRITE_ANY_EAM_INVENTORY_ADJUSTMENT,
      P.WRITE_DRAFT_EAM_INVENTORY_ADJUSTMENT,
    ],
    eam_inventory_draft_adjust: [P.WRITE_DRAFT_EAM_INVENTORY_ADJUSTMENT],
  },
)

export const EamIssuePermissionSet = { View: 'eam_issue_view', Write: 'eam_issue_write' } as const
export type EamIssuePermissionSet = EnumValue<typeof EamIssuePermissionSet>
/**
 * The alert for created issues comes with the view set. Granting eam_issue_view for plain reading
 * therefore also grants P.RECEIVE_EAM_ISSUE_CREATED_ALERT, and the two cannot be separated without
 * a new set.
 */
export const eamIssuePermissionSetGrouping = grouping<EamIssuePermissionSet>('EamIssue', {
  eam_issue_view: [P.GET_ANY_EAM_ISSUE, P.RECEIVE_EAM_ISSUE_CREATED_ALERT],
  eam_issue_write: [P.WRITE_ANY_EAM_ISSUE, P.WRITE_ANY_EAM_PHOTO],
})

export const EamLocationPermissionSet = {
  View: 'eam_location_view',
  Write: 'eam_location_write',
} as const
export type EamLocationPermissionSet = EnumValue<typeof EamLocationPermissionSet>
export const eamLocationPermissionSetGrouping = grouping<EamLocationPermissionSet>('EamLocation', {
  eam_location_view: [P.GET_ANY_EAM_LOCATION],
  eam_location_write: [P.WRITE_ANY_EAM_LOCATION],
})

export const EamMeterEntryPermissionSet = {
  View: 'eam_meter_entry_view',
  Write: 'eam_meter_entry_write',
} as const
export type EamMeterEntryPermissionSet = EnumValue<typeof EamMeterEntryPermissionSet>
export const eamMeterEntryPermissionSetGrouping = grouping<EamMeterEntryPermissionSet>(
  'EamMeterEntry',
  {
    eam_meter_entry_view: [P.GET_ANY_EAM_METER_ENTRY],
    eam_meter_entry_write: [P.WRITE_ANY_EAM_METER_ENTRY],
  },
)
/**
 * Same value as the grouping's active property, taken at module load.
 */
export const EamMeterEntryPermissions = eamMeterEntryPermissionSetGrouping.active

export const EamPartPermissionSet = { View: 'eam_part_view', Write: 'eam_part_write' } as const
export type EamPartPermissionSet = EnumValue<typeof EamPartPermissionSet>
/**
 * Part location settings have their own permissions but no set of their own, so they follow the
 * part at both levels: whoever can write parts can write those settings too.
 */
export const eamPartPermissionSetGrouping = grouping<EamPartPermissionSet>('EamPart', {
  eam_part_view: [P.GET_ANY_EAM_PART, P.GET_ANY_EAM_PART_LOCATION_SETTING],
  eam_part_write: [P.WRITE_ANY_EAM_PART, P.WRITE_ANY_EAM_PART_LOCATION_SETTING],
})

export const EamPartRequestPermissionSet = {
  View: 'eam_part_request_view',
  Write: 'eam_part_request_write',
  Approve: 'eam_part_request_approve',
} as const
export type EamPartRequestPermissionSet = EnumValue<typeof EamPartRequestPermissionSet>
/**
 * Approval is a set apart from writing, which lets one role raise requests and another approve
 * them. A role meant to do both needs both ids, plus the view set to read the requests.
 */
export const eamPartRequestPermissionSetGrouping = grouping<EamPartRequestPermissionSet>(
  'EamPartRequest',
  {
    eam_part_request_view: [P.GET_ANY_EAM_PART_REQUEST],
    eam_part_request_write: [P.WRITE_ANY_EAM_PART_REQUEST],
    eam_part_request_approve: [P.APPROVE_ANY_EAM_PART_REQUEST],
  },
)

export const EamPurchaseOrderPermissionSet = {
  View: 'eam_purchase_order_view',
  Write: 'eam_purchase_order_write',
  Receive: 'eam_purchase_order_receive',
} as const
export type EamPurchaseOrderPermissionSet = EnumValue<typeof EamPurchaseOrderPermissionSet>
/**
 * P.RECEIVE_ANY_EAM_PURCHASE_ORDER is an action on an order and has its own set. It should not be
 * confused with the RECEIVE_EAM_..._ALERT permissions in this area, which concern notifications
 * and are bundled into view sets.
 */
export const eamPurchaseOrderPermissionSetGrouping = grouping<EamPurchaseOrderPermissionSet>(
  'EamPurchaseOrder',
  {
    eam_purchase_order_view: [P.GET_ANY_EAM_PURCHASE_ORDER],
    eam_purchase_order_write: [P.WRITE_ANY_EAM_PURCHASE_ORDER],
    eam_purchase_order_receive: [P.RECEIVE_ANY_EAM_PURCHASE_ORDER],
  },
)

export const EamServiceEntryPermissionSet = {
  View: 'eam_service_entry_view',
  Write: 'eam_service_entry_write',
} as const
export type EamServiceEntryPermissionSet = EnumValue<typeof EamServiceEntryPermissionSet>
/**
 * Writing entries brings photo writing along, but no reads, so it is normally paired with
 * eam_service_entry_view.
 */
export const eamServiceEntryPermissionSetGrouping = grouping<EamServiceEntryPermissionSet>(
  'EamServiceEntry',
  {
    eam_service_entry_view: [P.GET_ANY_EAM_SERVICE_ENTRY],
    eam_service_entry_write: [P.WRITE_ANY_EAM_SERVICE_ENTRY, P.WRITE_ANY_EAM_PHOTO],
  },
)
export const EamServiceEntryPermissions = eamServiceEntryPermissionSetGrouping.active

export const EamServiceProgramPermissionSet = {
  View: 'eam_service_program_view',
  Write: 'eam_service_program_write',
  Archive: 'eam_service_program_archive',
  Unarchive: 'eam_service_program_unarchive',
} as const
export type EamServiceProgramPermissionSet = EnumValue<typeof EamServiceProgramPermissionSet>
/**
 * Writing a program does not extend to archiving it. The four ids map to one permission each, so a
 * role that runs the whole life cycle has to hold all four.
 */
export const eamServiceProgramPermissionSetGrouping = grouping<EamServiceProgramPermissionSet>(
  'EamServiceProgram',
  {
    eam_service_program_view: [P.GET_ANY_EAM_SERVICE_PROGRAM],
    eam_service_program_write: [P.WRITE_ANY_EAM_SERVICE_PROGRAM],
    eam_service_program_archive: [P.ARCHIVE_ANY_EAM_SERVICE_PROGRAM],
    eam_service_program_unarchive: [P.UNARCHIVE_ANY_EAM_SERVICE_PROGRAM],
  },
)
export const EamServiceProgramPermissions = eamServiceProgramPermissionSetGrouping.active

export const EamServiceReminderPermissionSet = {
  View: 'eam_service_reminder_view',
  Write: 'eam_service_reminder_write',
} as const
export type EamServiceReminderPermissionSet = EnumValue<typeof EamServiceReminderPermissionSet>
/**
 * Both the overdue and the due-soon alert come with viewing. A role that holds only
 * eam_service_reminder_write can change reminders but is granted neither the alerts nor the
 * reminders' GET permission.
 */
export const eamServiceReminderPermissionSetGrouping = grouping<EamServiceReminderPermissionSet>(
  'EamServiceReminder',
  {
    eam_service_reminder_view: [
      P.GET_ANY_EAM_SERVICE_REMINDER,
      P.RECEIVE_EAM_SERVICE_REMINDER_OVERDUE_ALERT,
      P.RECEIVE_EAM_SERVICE_REMINDER_DUE_SOON_ALERT,
    ],
    eam_service_reminder_write: [P.WRITE_ANY_EAM_SERVICE_REMINDER],
  },
)
export const EamServiceReminderPermissions = eamServiceReminderPermissionSetGrouping.active

export const EamServiceSchedulePermissionSet = {
  View: 'eam_service_schedule_view',
  Write: 'eam_service_schedule_write',
  Archive: 'eam_service_schedule_archive',
  Unarchive: 'eam_service_schedule_unarchive',
} as const
export type EamServiceSchedulePermissionSet = EnumValue<typeof EamServiceSchedulePermissionSet>
/**
 * Follows the service program layout, with archive and unarchive granted one by one. Tasks on a
 * schedule are not covered here; they have their own grouping below.
 */
export const eamServiceSchedulePermissionSetGrouping = grouping<EamServiceSchedulePermissionSet>(
  'EamServiceSchedule',
  {
    eam_service_schedule_view: [P.GET_ANY_EAM_SERVICE_SCHEDULE],
    eam_service_schedule_write: [P.WRITE_ANY_EAM_SERVICE_SCHEDULE],
    eam_service_schedule_archive: [P.ARCHIVE_ANY_EAM_SERVICE_SCHEDULE],
    eam_service_schedule_unarchive: [P.UNARCHIVE_ANY_EAM_SERVICE_SCHEDULE],
  },
)
export const EamServiceSchedulePermissions = eamServiceSchedulePermissionSetGrouping.active

export const EamServiceScheduleTaskPermissionSet = {
  View: 'eam_service_schedule_task_view',
  Write: 'eam_service_schedule_task_write',
} as const
export type EamServiceScheduleTaskPermissionSet = EnumValue<
  typeof EamServiceScheduleTaskPermissionSet
>
/**
 * Schedule tasks are separate from both schedules and service tasks, each with its own
 * permissions. Access to a schedule therefore does not carry over to its tasks: a role that edits
 * both needs eam_service_schedule_write and eam_service_schedule_task_write.
 */
export const eamServiceScheduleTaskPermissionSetGrouping =
  grouping<EamServiceScheduleTaskPermissionSet>('EamServiceScheduleTask', {
    eam_service_schedule_task_view: [P.GET_ANY_EAM_SERVICE_SCHEDULE_TASK],
    eam_service_schedule_task_write: [P.WRITE_ANY_EAM_SERVICE_SCHEDULE_TASK],
  })
export const EamServiceScheduleTaskPermissions = eamServiceScheduleTaskPermissionSetGrouping.active

export const EamServiceTaskPermissionSet = {
  View: 'eam_service_task_view',
  Write: 'eam_service_task_write',
} as const
export type EamServiceTaskPermissionSet = EnumValue<typeof EamServiceTaskPermissionSet>
/**
 * P.GET_ANY_EAM_VMRS_COMPONENTS is repeated in the write set, although the GET for service tasks
 * is not. A write-only role can thus look up components but not read the tasks. The setting and
 * work order sets list the same permission at both levels.
 */
export const eamServiceTaskPermissionSetGrouping = grouping<EamServiceTaskPermissionSet>(
  'EamServiceTask',
  {
    eam_service_task_view: [P.GET_ANY_EAM_SERVICE_TASK, P.GET_ANY_EAM_VMRS_COMPONENTS],
    eam_service_task_write: [P.WRITE_ANY_EAM_SERVICE_TASK, P.GET_ANY_EAM_VMRS_COMPONENTS],
  },
)
export const EamServiceTaskPermissions = eamServiceTaskPermissionSetGrouping.active

export const EamSettingPermissionSet = {
  View: 'eam_setting_view',
  Write: 'eam_setting_write',
} as const
export type EamSettingPermissionSet = EnumValue<typeof EamSettingPermissionSet>
/**
 * The write set contains the whole view set plus P.WRITE_ANY_EAM_SETTING, so it can be granted
 * alone. A read added to eam_setting_view has to be copied into it to keep that true.
 */
export const eamSettingPermissionSetGrouping = grouping<EamSettingPermissionSet>('EamSetting', {
  eam_setting_view: [P.GET_ANY_EAM_SETTING, P.GET_ANY_EAM_VMRS_COMPONENTS],
  eam_setting_write: [
    P.GET_ANY_EAM_SETTING,
    P.GET_ANY_EAM_VMRS_COMPONENTS,
    P.WRITE_ANY_EAM_SETTING,
  ],
})

export const EamVendorPermissionSet = {
  View: 'eam_vendor_view',
  Write: 'eam_vendor_write',
} as const
export type EamVendorPermissionSet = EnumValue<typeof EamVendorPermissionSet>
export const eamVendorPermissionSetGrouping = grouping<EamVendorPermissionSet>('EamVendor', {
  eam_vendor_view: [P.GET_ANY_EAM_VENDOR],
  eam_vendor_write: [P.WRITE_ANY_EAM_VENDOR],
})

export const EamWorkOrderPermissionSet = {
  View: 'eam_work_order_view',
  Write: 'eam_work_order_write',
} as const
export type EamWorkOrderPermissionSet = EnumValue<typeof EamWorkOrderPermissionSet>
/**
 * The write set needs component lookup and photos but leaves out P.GET_ANY_EAM_WORK_ORDER, so
 * reading work orders still takes the view set. The completion alert belongs to viewing, which
 * means a role with write alone is not granted it.
 */
export const eamWorkOrderPermissionSetGrouping = grouping<EamWorkOrderPermissionSet>(
  'EamWorkOrder',
  {
    eam_work_order_view: [
      P.GET_ANY_EAM_WORK_ORDER,
      P.GET_ANY_EAM_VMRS_COMPONENTS,
      P.RECEIVE_EAM_WORK_ORDER_COMPLETED_ALERT,
    ],
    eam_work_order_write: [
      P.WRITE_ANY_EAM_WORK_ORDER,
      P.GET_ANY_EAM_VMRS_COMPONENTS,
      P.WRITE_ANY_EAM_PHOTO,
    ],
  },
)
export const EamWorkOrderPermissions = eamWorkOrderPermissionSetGrouping.active
