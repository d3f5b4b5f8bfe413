import type { PermissionSetName } from '../permissionSets'
import { labels } from './labels'

/**
 * What the administration portal calls each permission set, and how it explains it. The few without
 * a name are sets that no administrator can assign.
 */
export const permissionSetsEn = labels<PermissionSetName>({
  access_grant_view: ['View Access Grants'],
  access_grant_write: ['Create and Edit Access Grants'],

  admin_user_view: ['View Platform Users'],
  admin_user_new: ['Create Platform Users'],
  admin_user_edit: ['Edit Platform Users'],
  admin_user_delete: ['Delete Platform Users'],
  admin_user_import: ['Import Platform Users'],
  admin_user_edit_own: [
    'Edit Own Platform User',
    'Controls whether a platform user can edit their own admin user details.',
  ],

  analytics_template_library_view: ['View Analytics Templates', 'View Analytics Templates'],
  analytics_template_library_write: [
    'Create and Edit Analytics Templates',
    'Create and Edit Analytics Templates',
  ],
  analytics_template_library_archive: [
    'Archive and Unarchive Analytics Templates',
    'Archive and Unarchive Analytics Templates',
  ],
  analytics_template_library_delete: ['Delete Analytics Templates', 'Delete Analytics Templates'],

  ai_agent_view: ['View AI Voice Agents', 'View AI voice agents.'],
  ai_agent_write: ['Create and Edit AI Voice Agents', 'Create and edit AI voice agents.'],

  ai_chat: ['Access to Tavro AI Chat', 'Allows users to use Tavro AI Chat'],

  ai_voice_exclusion_view: [
    'View AI Voice Exclusions',
    'View riders excluded from AI voice calls.',
  ],
  ai_voice_exclusion_write: [
    'Create and Delete AI Voice Exclusions',
    'Exclude riders from AI voice calls, or include them again.',
  ],

  analytics_analytics: [
    'Access Analytics',
    'Access the Analytics product. This is required to use any Analytics features.',
  ],
  analytics_readonly_v2: [
    'Analytics Read-only',
    'View-only access to Analytics dashboards, reports, and published templates.',
  ],
  analytics_sql: [
    'SQL Access',
    'Execute SQL queries against the analytics data warehouse using Cube SQL.',
  ],
  analytics_edit_cube_custom_calculation: [
    'Create and Edit Custom Calculations',
    'Create and edit custom calculated fields for use in analytics reports and dashboards.',
  ],

  announcement_view: ['View Rider App Announcements'],
  announcement_write: ['Create and Edit Rider App Announcements'],

  api_key_view: ['View API Keys'],
  api_key_write: ['Create and Edit API Keys'],
  api_key_delete: ['Delete API Keys'],
  api_key_user: ['Manage API Key Users'],

  app_view: [''],
  app_manage: [''],
  app_installation_view: [''],
  app_installation_manage: [''],

  authorization_group_view: ['View User Groups'],
  authorization_group_write: ['Create and Edit User Groups'],
  authorization_group_delete: ['Delete User Groups'],

  authorization_group_membership_view: ['View User Group Memberships'],
  authorization_group_membership_write: ['Create and Edit User Group Memberships'],

  authorization_role_view: ['View Roles'],
  authorization_role_write: ['Create and Edit Roles'],
  authorization_role_delete: ['Delete Roles'],

  bulk_message_view: ['View Bulk Messages', 'View bulk messages and how they were received.'],
  bulk_message_write: ['Create and Edit Bulk Messages', 'Create, send, and edit bulk messages.'],

  cancellation_reason_view: ['View Cancellation Reasons'],
  cancellation_reason_write: ['Create and Edit Cancellation Reasons'],
  cancellation_reason_delete: ['Delete Cancellation Reasons'],

  case_view: [
    'View Cases',
    'View all cases. This is required to for permissions relating to case forms, case appointments, case letters, and case statuses to work.',
  ],
  case_view_own: [
    '',
    'View only cases created by this user and not cases created by any other user.',
  ],
  case_write: ['Create and Edit Cases', 'Create and edit any case.'],
  case_delete: ['Delete Cases', 'Allows a user to permanently delete archived cases.'],
  case_submit_own: [''],
  case_view_forms: ['View Case Forms', 'View forms belonging to any case.'],
  case_write_forms: ['Edit Case Forms', 'Create and edit forms belonging to any case.'],
  case_view_letters: ['View Case Letters', 'View letters belonging to any case.'],
  case_write_letters: [
    'Create and Edit Case Letters',
    'Create or edit letters belonging to any case.',
  ],
  case_write_status: ['Update Case Status', 'Update the status of cases.'],
  case_view_appointments: ['View Case Appointments', 'View appointments belonging to any case.'],
  case_view_own_appointments: [''],
  case_write_appointments: [
    'Create and Edit Case Appointments',
    'Create and edit appointments belonging to any case.',
  ],
  case_write_own_appointments: ['Create and Edit Own Appointments'],

  case_type_view: ['View Case Types'],
  case_type_write: ['Create and Edit Case Types'],

  charge_view: ['View Charges'],
  charge_refund: [
    'Refund Charges',
    'Reverse existing charges. This returns money to riders that they have already paid.',
  ],

  contact_detail_ban_view: [
    'View Contact Detail Bans',
    'View banned phone numbers and email addresses.',
  ],
  contact_detail_ban_write: [
    'Create and Edit Contact Detail Bans',
    'Create and manage banned phone numbers and email addresses.',
  ],

  custom_link_view: ['View Custom Links'],
  custom_link_write: ['Create and Edit Custom Links'],

  custom_review_view: ['View Custom Review Tags and Disclaimers'],
  custom_review_write: ['Create and Edit Custom Review Tags and Disclaimers'],

  data_retention_schedule_view: ['View Data Retention Schedules'],
  data_retention_schedule_write: ['Create and Edit Data Retention Schedules'],

  device_view: ['View Devices'],

  driver: [''],

  driver_user_view: ['View Drivers'],
  driver_user_edit: ['Create and Edit Drivers'],
  driver_user_delete: ['Delete Drivers'],
  driver_user_import: ['Import Drivers'],
  driver_user_export: ['Export Drivers'],
  driver_user_write_driver_behaviour: [
    'Update driver behaviour alerts',
    'Dismiss and add notes to driver behaviour alerts',
  ],

  duty_view: ['View Duties', 'View duties.'],
  duty_new: ['Create Duties'],
  duty_edit: ['Edit Duties', 'Edit duties, route assignments and driver breaks.'],
  duty_cancel: ['Cancel Duties'],
  duty_delete: ['Delete Duties'],
  duty_import: ['Import Duties'],
  duty_export: ['Export Duties'],
  duty_initiate_triggered_optimization: [
    'Manually Trigger Duty Optimization',
    'Manually trigger optimization for a single duty.',
  ],
  duty_view_vehicle_location: ['View Vehicle Location'],
  duty_complete_slot: [
    'Complete Pickup or Dropoff',
    'Complete pickups or dropoffs on behalf of drivers.',
  ],
  duty_start_driver_conversation: ['Send Driver Messages'],
  duty_view_driver_conversation: ['View Driver Messages'],
  duty_assign_admin: ['Assign Admins'],
  duty_view_driver_conversation_analysis: [
    'View Duty Conversation Analysis',
    'View analysis of driver conversations',
  ],
  duty_write_driver_conversation_analysis: [
    'Write Duty Conversation Analysis',
    'Create and edit analysis of driver conversations',
  ],

  duty_request_offer_view: ['View Duty Request Offers'],

  driver_break_view: ['View Driver Breaks'],
  driver_break_write: ['Create and Edit Driver Breaks'],
  driver_break_reason_view: ['View Driver Break Reasons'],
  driver_break_reason_new: ['Create and Edit Driver Break Reasons'],

  orvia_reporting_view: [
    'View Eligibility Reports',
    'View Eligibility report templates and download reports.',
  ],
  orvia_reporting_write: [
    'Create and Edit Eligibility Reports',
    'Create and edit Eligibility report templates.',
  ],
  orvia_reporting_delete: ['Delete Eligibility Reports', 'Delete Eligibility report templates.'],
  orvia_reporting_export: ['Export Eligibility Reports', 'Export Eligibility reports.'],

  event_view: ['View Activity Log Events'],

  fleet_view: ['View Fleets'],
  fleet_new: ['Create New Fleets'],
  fleet_edit: ['Edit Fleets'],
  fleet_force_edit: [
    'Force Edit Fleets',
    'Force dangerous edits to fleet configurations that may cause data loss.',
  ],

  comment_view: ['View Comments', 'View comments from yourself and others.'],
  comment_write: ['Create Comments', 'Add comments.'],

  fare_pass_view: ['View Fare Passes'],
  fare_pass_write: ['Create and Edit Fare Passes'],
  fare_pass_view_allocation: ['View Fare Pass Allocations', "View riders' fare passes"],
  fare_pass_new_allocation: ['Create Fare Pass Allocations', 'Allocate a fare pass to a rider.'],
  fare_pass_edit_allocation: ['Edit Fare Pass Allocations', 'Adjust rider fare passes'],
  fare_pass_import_allocations: ['Import Fare Pass Allocations', "Import riders' fare passes"],
  fare_pass_export_allocations: ['Export Fare Pass Allocations', "Export riders' fare passes"],

  fare_rule_view: ['View Fare Rules'],
  fare_rule_write: ['Create and Edit Fare Rules'],
  fare_rule_delete: ['Delete Fare Rules'],

  favorite_location_view: ['View Favorite Locations'],
  favorite_location_edit: ['Edit Favorite Locations'],
  favorite_location_delete: ['Delete Favorite Locations'],
  favorite_location_import: ['Import Favorite Locations'],

  file_scan: [
    'Upload and AI Scan Files',
    'Upload files and use AI Scan features. This permission is needed for the AI Scan flow in case forms.',
  ],

  form_view: ['View Forms', 'View the fields belonging to each form inside a Case Template.'],
  form_write: ['Create and Edit Forms', 'Create and edit forms belonging to a case.'],
  form_view_contents: ['View Form Contents', 'View the contents of forms belonging to a case.'],
  form_write_contents: [
    'Edit Form Contents',
    'Create and edit the contents of forms belonging to a case.',
  ],

  ivr_view_metrics: ['View Metrics', 'View IVR (Interactive Voice Response) metrics.'],
  ivr_write_ai_voice_conversation: [
    'Create an outbound AI voice conversation',
    'Start outbound AI voice calls to riders.',
  ],

  journey_view: ['View Journey'],
  journey_write: ['Create and Edit Journey'],

  knowledge_entry_view: ['View Knowledge Entries'],
  knowledge_entry_write: ['Create and Edit Knowledge Entries'],

  outbound_ai_call_configuration_view: ['View Outbound AI Call Configuration'],
  outbound_ai_call_configuration_write: ['Create and Edit Outbound AI Call Configuration'],

  communication_view: ['View Phone Numbers', 'Read-only access to existing phone numbers'],
  communication_configure: [
    'Configure Existing Phone Numbers',
    'Update and import existing phone numbers',
  ],
  communication_create: ['Purchase New Phone Numbers', 'Purchase new phone numbers'],
  communication_delete: ['Delete Existing Phone Numbers', 'Delete existing phone numbers'],

  dispatch_conversation_view: [
    'View Dispatch Conversations',
    'Read-only access to dispatch conversations and messages',
  ],
  dispatch_conversation_write: [
    'Create and Manage Dispatch Conversations',
    'Start dispatch conversations and send messages',
  ],

  duty_delay_view: ['View Duty Delays'],

  rider: ['Manage Rider'],

  group_view: ['View Groups'],
  group_write: ['Create and Edit Groups'],
  group_view_membership: ['View Rider Group Memberships'],
  group_write_membership: ['Manage Rider Group Memberships'],
  group_view_own_membership: ['View Own Rider Group Memberships'],
  group_write_own_membership: ['Manage Own Rider Group Memberships'],
  group_view_condition: ['View Rider Group Conditions', 'View rider group conditions.'],
  group_write_condition: [
    'Create and Edit Rider Group Conditions',
    'Create and edit rider group conditions.',
  ],
  group_import_membership: ['Import Memberships'],
  group_export_membership: ['Export Memberships'],

  gtfs_view: ['View GTFS', 'View GTFS-related data, such as stops.'],

  gtfs_realtime_view_vehicle_positions: [
    'View Vehicle Positions',
    'View vehicle positions from GTFS Realtime feeds.',
  ],

  morvane_use_portal: ['Use Admin Portal', 'Basic access to the Tavro Platform.'],
  view_sensitive_information: ['View Sensitive Information', 'View Sensitive Information'],

  morvane_reporting_view: ['View Operations Reports', 'View Operations report templates.'],
  morvane_reporting_write: [
    'Create and Edit Operations Reports',
    'Create and edit Operations report templates.',
  ],
  morvane_reporting_delete: ['Delete Operations Reports', 'Delete Operations report templates.'],
  morvane_reporting_export: ['Export Operations Reports', 'Export Operations reports.'],
  morvane_reporting_custom_export: ['Export Custom Reports'],

  letter_view: ['View Letters'],
  letter_write: ['Create and Edit Letters'],

  matching_outcome_view: ['View Matching Outcomes'],

  notification_delivery_policy_view: [
    'View Notification Delivery Policy',
    'View notification delivery policies and fallback phone numbers',
  ],
  notification_delivery_policy_write: [
    'Create and Edit Notification Delivery Policy',
    'Configure how notifications are sent to riders, including sender types and fallback numbers',
  ],

  notification_setting_view: ['View Notification Settings'],
  notification_setting_write: ['Create and Edit Notification Settings'],

  operational_alerts_subscribe: [
    'Subscribe',
    'Subscribe to operational alerts via email or in-product notifications.',
  ],

  provider_view: ['View Providers', 'View Providers'],
  provider_write: ['Create and Edit Providers', 'Create, edit, and delete Providers'],

  organization_view_own: ['View Organization'],
  organization_edit_own: ['Configure Organization', "Edit your organization's configuration."],
  organization_view_configuration: [
    'View Organization Configuration',
    "View your organization's configuration.",
  ],
  organization_view_backup_settings: [
    'View Organization Backup Settings',
    "View your organization's backup settings.",
  ],
  organization_view_custom_schemas: ['View Custom Fields'],
  organization_write_custom_schemas: ['Create and Edit Custom Fields'],

  payment_method_view: [
    'View Payment Methods',
    'View payment methods. Users with this permission never have access to the full details of payment methods.',
  ],
  payment_method_delete: ['Delete Payment Methods', 'Delete payment methods.'],
  payment_method_collect_directly: [
    'Collect Directly',
    'Collect payments directly by charging a payment method.',
  ],
  payment_method_initiate_phone_collection: [
    'Initiate Phone Collection',
    "Initiate an automated phone call that securely collects payment method details and connects them to a rider's profile.",
  ],
  payment_method_export: [
    'Export Payment Methods',
    'Export payment method data. Users with this permission never have access to the full details of payment methods.',
  ],

  payment_method_type_view: ['View Payment Method Types'],
  payment_method_type_write: ['Create and Edit Payment Method Types'],
  payment_method_type_export: ['Export Payment Method Types'],

  promo_view: ['View Promos'],
  promo_write: ['Create and Edit Promos'],
  promo_export: ['Export Promos'],
  promo_apply_to_user: ['Apply Promo to Rider', 'Apply promos to riders.'],

  vantri_access: ['Access Vantri', 'Access and use Tavro Vantri.'],

  quenda_reporting_view: [
    'View Quenda Reports',
    'View Quenda report templates and download reports.',
  ],
  quenda_reporting_write: [
    'Create and Edit Quenda Reports',
    'Create and edit Quenda report templates.',
  ],
  quenda_reporting_delete: ['Delete Quenda Reports', 'Delete Quenda report templates.'],
  quenda_reporting_export: ['Export Quenda Reports', 'Export Quenda reports.'],

  request_estimate: [
    'Create Estimate',
    'Generate estimates that preview what rides are available.',
  ],
  request_estimate_with_overrides: [
    'Create Estimate with Flexibility Overrides',
    'Generate estimates that preview what rides are available, including options with pickup or dropoff times outside the normal limits.',
  ],
  request_create_unmatched: [
    'Create Unmatched Request',
    "Create requests even when Tavro Engine can't find a vehicle to match them to.",
  ],
  request_view: ['View Request'],
  request_view_discounts: ['View Request Discounts'],
  request_write: ['Create and Edit Requests'],
  request_write_restricted: [
    'Create and Edit Requests on Role-Restricted Services',
    'Choose role-restricted services when creating or editing requests. Users without this permission can still view role-restricted services and any associated requests. "Create and Edit Requests" permission is required for this to work.',
  ],
  request_rematch: [
    'Rematch',
    'Manually tell Tavro to run the matching process again on an already-matched request.',
  ],
  request_manual_intervention: [
    'Manual Intervention',
    'Perform manual interventions on requests, including: flexibility overrides, force match, complete pickup, complete dropoff, reverse pickup, reverse dropoff, reverse cancellation, and reverse no-show.',
  ],
  request_manual_intervention_sales_info: ['Show NUVIK'],
  request_export_request_recurrences: ['Export Request Recurrences'],
  request_view_request_predictions: ['View Request Predictions'],
  request_view_constraint_overrides: [
    'View Flexibility Overrides',
    'View instances of requests being booked or rescheduled with pickups or dropoffs outside the normal limits.',
  ],
  request_view_daily_counts: ['View Daily Request Counts'],
  request_lock_to_duty: [
    'Lock Request to Duty',
    'Lock requests to specific duties during request creation, bypassing normal matching logic.',
  ],
  request_write_denial: ['Log Denials', 'Create a Denial record during booking for reporting.'],
  request_get_denial: ['View Denials'],
  request_delete_denial: ['Delete Denials'],
  request_write_denial_type: [
    'Create and Edit Denial Types',
    'Create and modify denial types used to categorize denied bookings.',
  ],

  review_view: ['View Reviews'],
  review_new: ['Create Reviews'],

  rider_driver_restriction_view: ['View Rider-Driver Restrictions'],
  rider_driver_restriction_create: ['Create Rider-Driver Restriction'],
  rider_driver_restriction_delete: ['Delete Rider-Driver Restriction'],

  rider_rider_restriction_view: ['View Rider Restrictions'],
  rider_rider_restriction_create: ['Create Rider Restrictions'],
  rider_rider_restriction_delete: ['Delete Rider Restrictions'],

  rider_onboarding_view: ['View Rider Guide'],
  rider_onboarding_write: ['Edit Rider Guide'],

  rider_vehicle_type_restriction_view: [
    'View Rider-Vehicle Type Restrictions',
    'View allowed vehicle types.',
  ],
  rider_vehicle_type_restriction_write: [
    'Create and Edit Rider-Vehicle Type Restrictions',
    'Create and edit allowed vehicle types.',
  ],
  rider_vehicle_type_restriction_delete: [
    'Delete Rider-Vehicle Type Restrictions',
    'Delete allowed vehicle types.',
  ],

  rider_user_view: ['View Riders'],
  rider_user_new: ['Create Riders'],
  rider_user_edit: ['Edit Riders'],
  rider_user_archive: ['Archive Riders'],
  rider_user_delete: ['Delete Riders'],
  rider_user_import: ['Import Riders'],
  rider_user_export: ['Export Riders'],
  rider_user_set_phone_pin: [
    'Set Phone PIN for Riders',
    'Set or reset rider phone PINs. PINs are used to securely identify riders who call in to book rides.',
  ],

  sidebar_product_visibility_show_operations_product: ['Operations'],
  sidebar_product_visibility_show_eligibility_product: ['Eligibility'],
  sidebar_product_visibility_show_quenda_product: ['Quenda'],
  sidebar_product_visibility_show_kestrin_product: ['Analytics'],
  sidebar_product_visibility_show_analytics_product: ['Analytics (beta)'],
  sidebar_product_visibility_show_ai_product: ['AI'],
  sidebar_product_visibility_show_vantri_product: ['Vantri'],
  sidebar_product_visibility_show_eam_product: ['EAM'],
  sidebar_product_visibility_show_admin_product: ['Admin'],
  sidebar_product_visibility_show_fixed_route_operations_product: ['Fixed Route Operations'],

  service_view: ['View Services'],
  service_write: ['Create and Edit Services'],
  service_delete: ['Delete Services'],
  service_share: ['Share Services'],
  service_write_route: ['Create and Edit Route'],
  service_import: ['Import Service and Service Related Objects'],

  ticket_view_instance: ['View Ticket Instances'],
  ticket_write_instance: ['Edit Ticket Instances'],
  ticket_delete_instance: ['Delete Ticket Instances'],

  time_rule_view: ['View Time Rules'],
  time_rule_new: ['Create Time Rules'],
  time_rule_edit: ['Edit Time Rules'],
  time_rule_delete: ['Delete Time Rules'],

  tip_view: ['View Tips', 'View tip amounts.'],
  tip_policy_view: ['View Tip Policies', 'View tip policies.'],
  tip_policy_write: ['Create and Edit Tip Policies'],
  tip_policy_delete: ['Delete Tip Policies'],

  user_ban_view: ['View User Bans'],
  user_ban_write: ['Create and Edit User Bans'],

  user_fleet_agreement_view: ['View User Fleet Agreements', 'View rider-fleet agreements.'],
  user_fleet_agreement_new: ['Create User Fleet Agreements'],
  user_fleet_agreement_delete: ['Delete User Fleet Agreements'],
  user_fleet_agreement_delete_all: [
    'Delete All User Fleet Agreements',
    'Delete all rider-fleet agreements belonging to a specific fleet.',
  ],

  user_own_user: [''],
  user_own_rider: [''],
  user_own_driver: [''],

  vehicle_view: ['View Vehicles'],
  vehicle_new: ['Create Vehicles'],
  vehicle_edit: ['Edit Vehicles'],
  vehicle_import: ['Import Vehicles'],
  vehicle_export: ['Export Vehicles'],
  vehicle_manage_inspection: ['Create and Edit Vehicle Inspections'],
  vehicle_view_inspection: ['View Vehicle Inspections'],

  vehicle_type_view: ['View Vehicle Types'],
  vehicle_type_write: ['Create and Edit Vehicle Types'],
  vehicle_type_delete: ['Delete Vehicle Types'],

  webhook_view: ['View Webhooks'],
  webhook_write: ['Create and Edit Webhooks'],

  workflow_view: ['View Workflows'],
  workflow_write: ['Create and Edit Workflows'],
  workflow_delete: ['Delete Workflows'],

  eam_asset_view: ['View Assets'],
  eam_asset_write: ['Create and Edit Assets'],
  eam_asset_manage_groups: ['Create and Edit Asset Groups'],
  eam_asset_archive: ['Archive Assets'],
  eam_asset_unarchive: ['Unarchive Assets'],

  eam_contact_view: ['View Contacts'],
  eam_contact_write: ['Create and Edit Contacts'],

  rider_representative_view: ['View Rider Representatives'],
  rider_representative_write: ['Create and Edit Rider Representatives'],

  nylas_admin_grant_auth: ['Connect Own Calendar', 'Securely connect your own calendar to Tavro.'],
  nylas_admin_grant_view: [
    'View Calendars & Availability',
    "View any platform user's calendar connection and schedule availability (working hours, time off).",
  ],
  nylas_admin_grant_view_own: [
    'View Own Calendar & Availability',
    'View your own calendar connection and schedule availability.',
  ],
  nylas_admin_grant_write: [
    'Edit Calendars & Availability',
    "Edit any platform user's calendar connection and schedule availability.",
  ],
  nylas_admin_grant_write_own: [
    'Edit Own Calendar & Availability',
    'Edit your own calendar connection and schedule availability.',
  ],

  super_admin_default: ['Default Super Admin'],

  super_admin_engineering_lead: ['Engineering Lead'],

  super_admin_partner_success: ['Partner Success Role'],

  super_admin_partner_success_lead: ['Partner Success Lead Role'],

  super_admin_root_admin: ['Root Super Admin'],

  super_admin_site_reliability_engineer: ['Site Reliability Engineer'],

  super_admin_test_role: ['Super Admin Test Role'],

  user_only_token: [''],

  eam_meter_entry_view: ['View Meter Entries', 'View meter entries'],
  eam_meter_entry_write: ['Create and Edit Meter Entries', 'Create and edit meter entries'],

  eam_service_task_view: ['View Service Tasks', 'View service tasks'],
  eam_service_task_write: ['Create and Edit Service Tasks', 'Create and edit service tasks'],

  eam_service_program_view: ['View Service Programs', 'View service programs'],
  eam_service_program_write: [
    'Create and Edit Service Programs',
    'Create and edit service programs',
  ],
  eam_service_program_archive: ['Archive Service Programs', 'Archive service programs'],
  eam_service_program_unarchive: ['Unarchive Service Programs', 'Unarchive service programs'],

  eam_service_schedule_view: ['View Service Schedules', 'View service schedules'],
  eam_service_schedule_write: [
    'Create and Edit Service Schedules',
    'Create and edit service schedules',
  ],
  eam_service_schedule_archive: ['Archive Service Schedules', 'Archive service schedules'],
  eam_service_schedule_unarchive: ['Unarchive Service Schedules', 'Unarchive service schedules'],

  eam_service_schedule_task_view: [
    'View Service Schedule Tasks',
    'View service schedule task associations',
  ],
  eam_service_schedule_task_write: [
    'Create and Edit Service Schedule Tasks',
    'Create and edit service schedule task associations',
  ],

  eam_service_reminder_view: ['View Service Reminders', 'View service reminders'],
  eam_service_reminder_write: [
    'Create and Edit Service Reminders',
    'Create and edit service reminders',
  ],

  eam_work_order_view: ['View Work Orders', 'View work orders'],
  eam_work_order_write: ['Create and Edit Work Orders', 'Create and edit work orders'],

  import_mapping_view: ['View Import Mappings'],
  import_mapping_write: ['Create and Edit Import Mappings'],

  eam_service_entry_view: ['View Service Entries', 'View service entries'],
  eam_service_entry_write: ['Create and Edit Service Entries', 'Create and edit service entries'],

  eam_part_view: ['View Parts', 'View parts'],
  eam_part_write: ['Create and Edit Parts', 'Create and edit parts'],

  eam_part_request_view: ['View Part Requests', 'Allows viewing part requests.'],
  eam_part_request_write: [
    'Create and Edit Part Requests',
    'Allows creating, rejecting, and canceling part requests.',
  ],
  eam_part_request_approve: [
    'Approve Part Requests',
    'Allows approving part requests and consuming inventory.',
  ],

  eam_issue_view: ['View Issues', 'View issues'],
  eam_issue_write: ['Create and Edit Issues', 'Create and edit issues'],

  trip_group_view: ['View Trip Groups', 'View Trip Groups'],
  trip_group_write: ['Create and Edit Trip Groups', 'Create and Edit Trip Groups'],
  trip_group_delete: ['Delete Trip Groups', 'Delete Trip Groups'],

  audit_log_view: ['View Audit Logs', 'Query audit logs'],
  audit_log_view_alert_rules: [
    'View Audit Log Alert Rules',
    'View the rules that raise alerts from the audit log',
  ],
  audit_log_write_alert_rules: [
    'Create and Edit Audit Log Alert Rules',
    'Create and edit the rules that raise alerts from the audit log',
  ],
  audit_log_view_alerts: ['View Audit Log Alerts', 'View alerts raised from the audit log'],

  directory_sync_view: ['View Directory Sync'],
  directory_sync_update: ['Update Directory Sync'],
  directory_sync_sync: ['Sync Directory'],

  eam_inventory_view: ['View Inventory & Transactions', 'View Inventory & Transactions'],
  eam_inventory_adjust: ['Create Inventory Adjustments', 'Create Inventory Adjustments'],
  eam_inventory_draft_adjust: [
    'Create Draft Inventory Adjustments',
    'Create Draft Inventory Adjustments',
  ],

  eam_location_view: ['View Locations', 'View Locations'],
  eam_location_write: ['Create and Edit Locations', 'Create and Edit Locations'],

  eam_purchase_order_view: ['View Purchase Orders', 'Allows viewing purchase orders.'],
  eam_purchase_order_write: [
    'Create and Edit Purchase Orders',
    'Allows creating and editing purchase orders.',
  ],
  eam_purchase_order_receive: [
    'Receive Purchase Orders',
    'Allows marking purchase orders as received.',
  ],

  eam_vendor_view: ['View Vendors', 'View Vendors'],
  eam_vendor_write: ['Create and Edit Vendors', 'Create and Edit Vendors'],

  eam_inspection_form_view: ['View inspection forms', 'View inspection forms'],
  eam_inspection_form_write: [
    'Create and edit inspection forms',
    'Create and edit inspection forms',
  ],

  eam_inspection_view: ['View inspections', 'View inspections'],
  eam_inspection_write: ['Create and edit inspections', 'Create and edit inspections'],

  eam_setting_view: ['View settings', 'View settings'],
  eam_setting_write: ['Edit settings', 'Edit settings'],

  eam_energy_entry_view: ['View energy entries for assets', 'View energy entries for assets'],
  eam_energy_entry_write: [
    'Create and edit energy entries for assets',
    'Create and edit energy entries for assets',
  ],
  eam_energy_entry_import: ['Import energy entries for assets', 'Import energy entries for assets'],
  eam_energy_entry_export: ['Export energy entries for assets', 'Export energy entries for assets'],
  eam_energy_type_manage: [
    'Create and edit energy types for assets',
    'Create and edit energy types for assets',
  ],

  fixed_route_for_display_view: ['View Fixed Route for Display'],
  fixed_route_for_display_write: ['Create and Edit Fixed Route for Display'],

  infraction_view: ['View Infractions', 'Allows viewing rider infraction records.'],
  infraction_write: ['Create Infractions', 'Allows creating rider infraction records.'],
  infraction_edit: [
    'Edit Infractions',
    'Allows editing rider infraction records, including excusing infractions.',
  ],

  quick_reply_view: ['View Quick Replies'],
  quick_reply_write: ['Create and Edit Quick Replies'],

  triage_definition_view: ['View Triage Rules', 'View triage definitions and their configuration'],
  triage_definition_write: [
    'Create and Edit Triage Rules',
    'Create, edit, and delete triage definitions',
  ],

  deadline_definition_view: [
    'View Deadline Rules',
    'View deadline definitions and their configuration',
  ],
  deadline_definition_write: [
    'Create and Edit Deadline Rules',
    'Create, edit, and delete deadline definitions',
  ],

  fixed_route_operations_view: ['View fixed route operations'],
  fixed_route_operations_write: ['Create and edit fixed route operations'],

  eligibility_triage_definition_view: [
    'View Eligibility Triage Rules',
    'View triage definitions for eligibility workflows',
  ],

  quenda_triage_definition_view: [
    'View Quenda Triage Rules',
    'View triage definitions for quenda workflows',
  ],

  eligibility_deadline_definition_view: [
    'View Eligibility Deadline Rules',
    'View deadline definitions for eligibility workflows',
  ],

  quenda_deadline_definition_view: [
    'View Quenda Deadline Rules',
    'View deadline definitions for quenda workflows',
  ],

  organization_variable_view: ['View Organization Variables'],
  organization_variable_write: ['Create and Edit Organization Variables'],

  enforcement_view: ['View Enforcements'],
  enforcement_write: ['Create and Edit Enforcements'],

  enforcement_letter_view: ['View Enforcement Letters'],
  enforcement_letter_write: ['Create and Edit Enforcement Letters'],

  enforcement_letter_template_view: ['View Enforcement Letter Templates'],
  enforcement_letter_template_write: ['Create and Edit Enforcement Letter Templates'],

  cancellation_rules_view: ['View Cancellation Rules'],
  cancellation_rules_write: ['Create and Edit Cancellation Rules'],
  cancellation_rules_archive: ['Archive and Unarchive Cancellation Rules'],
})
