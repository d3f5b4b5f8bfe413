import type { PermissionSetGroupingKey } from '../PermissionSetGroupingKey'
import { labels } from './labels'

/** What the administration portal calls each area of permissions, and how it explains it. */
export const permissionSetGroupingsEn = labels<PermissionSetGroupingKey>({
  SuperAdminDefault: ['Super Admin Default'],
  SuperAdminEngineeringLead: ['Super Admin Engineering Lead'],
  SuperAdminPartnerSuccess: ['Super Admin Partner Success'],
  SuperAdminPartnerSuccessLead: ['Super Admin Partner Success Lead'],
  SuperAdminRoot: ['Super Admin Root'],
  SuperAdminSiteReliabilityEngineer: ['Super Admin Site Reliability Engineer'],
  SuperAdminTestRole: ['Super Admin Test'],
  AdminUser: [
    'Platform User',
    'Platform Users are user accounts with access to the Tavro Platform admin panel.',
  ],
  AccessGrant: [
    'Access Grant',
    'Access Grants are made up of a role and an object. When added to a user group, it provides that group a set of permissions (derived from the role) to the provided object (e.g. organization, or a specific object like a Case).',
  ],
  AiAgent: [
    'AI Voice',
    'AI Voice takes phone calls and book requests in place of human booking agents.',
  ],
  AiVoiceExclusion: [
    'AI Voice Exclusion',
    "AI Voice Exclusions are riders whom AI Voice doesn't call.",
  ],
  Ai: ['Tavro AI', 'Tavro AI is an assistant that answers questions about your service in a chat.'],
  Analytics: [
    'Tavro Analytics',
    'Tavro Analytics shows how your service performs, in dashboards and reports.',
  ],
  AnalyticsTemplateLibrary: [
    'Analytics Template Library',
    'Analytics Templates are dashboards and reports prepared by Tavro that any organization can start from.',
  ],
  Announcement: [
    'App Announcements',
    'App Announcements are messages shown to riders in the rider app.',
  ],
  ApiKey: ['API Key', "API Keys allow other software to access your organization's data."],
  App: ['App'],
  AuditLog: [
    'Audit Log',
    'The Audit Log records who viewed or changed what within Tavro Platform, and alerts you of unusual activity.',
  ],
  AuthorizationGroup: [
    'User Groups',
    'User Groups are a collection of users that share common access grants and permissions across the organization and various objects',
  ],
  AuthorizationGroupMembership: [
    'User Group Memberships',
    'User Group Memberships are records of a platform user belonging to a User Group.',
  ],
  AuthorizationRole: [
    'Roles',
    'Roles are a set of permissions that define what actions a user can perform within the system. You are currently viewing the permissions of a role.',
  ],
  BulkMessage: ['Bulk Message', 'Bulk Messages are notifications sent to many riders at once.'],
  CancellationReason: [
    'Cancellation Reason',
    'Cancellation Reasons are the choices given when a request is cancelled.',
  ],
  DriverBreakReason: [
    'Driver Break Reason',
    'Driver Break Reasons are the choices given when a driver takes a break.',
  ],
  Infraction: [
    'Infraction',
    'Infractions are records of a rider breaking a rule of the service, for example by not showing up.',
  ],
  QuickReply: [
    'Quick Reply',
    'Quick Replies are prepared messages that dispatchers and drivers can send with one tap.',
  ],
  Case: [
    'Case',
    "Cases track a specific rider's progress through a Case Type process in Eligibility. To use specific case features like forms, appointments, letters, and statuses, platform users need to have additional permissions.",
  ],
  CaseType: [
    'Case Type',
    "Case Types are the templates that Cases are made from. They define the process that a rider's application goes through.",
  ],
  Charge: [
    'Charge',
    "Charges are records of riders' payment methods being charged money. They contain only limited information about the payment method to protect its security.",
  ],
  Comment: [
    'Comment',
    'Comments are notes that platform users leave on riders, requests, and other objects.',
  ],
  ConnectedAccount: ['Connected Account'],
  ContactDetailBan: [
    'Contact Detail Ban',
    'Contact Detail Bans prevent specific phone numbers or email addresses from being used for authentication in the platform.',
  ],
  CustomLink: [
    'Custom Links',
    'Custom Links are links to your own web pages shown in the rider app.',
  ],
  CustomReview: [
    'Custom Reviews',
    'Custom Reviews define the tags and disclaimers that riders see when they review a ride.',
  ],
  DataRetentionSchedule: [
    'Data Retention Schedule',
    'Data Retention Schedules configure how long data will be stored in Tavro Platform before it is deleted.',
  ],
  Device: [
    'Device',
    'Devices are the phones and tablets that riders and drivers are signed in on.',
  ],
  DirectorySync: [
    'Directory Sync',
    "Directory Sync keeps platform users and their User Groups up to date with your organization's own directory.",
  ],
  DispatchConversation: [
    'Dispatch Conversation',
    'Dispatch Conversations are messages exchanged between dispatchers and drivers.',
  ],
  Driver: ['Driver'],
  DriverUser: ['Driver', 'Drivers are user accounts with access to the driver app.'],
  DriverBreak: ['Driver Breaks', 'Manage Driver Breaks and Break Reasons'],
  Duty: ['Duty', 'Duties are scheduled shifts that drivers are assigned to.'],
  DutyDelay: ['Duty Delay', 'Duty Delays are records of a duty running behind its schedule.'],
  DutyRequestOffer: [
    'Duty Request Offer',
    'Duty Request Offers give drivers the choice of accepting a request or rejecting it. These are only available on duties associated with accept/reject fleets.',
  ],
  OrviaReporting: [
    'Eligibility Reporting',
    'Eligibility Reporting allows access to the Eligibility Reports area within Analytics.',
  ],
  Event: [
    'Event',
    "Events are records of actions being taken within Tavro Platform. Events related to an object can usually be found in the object's Activity Log.",
  ],
  FarePass: [
    'Fare Pass',
    "Fare Passes let riders take several rides for a single price. An allocation is a record of a specific rider's fare pass.",
  ],
  FareRule: ['Fare Rule', 'Fare Rules define how much riders pay.'],
  FavoriteLocation: [
    'Favorite Location',
    'Favorite Locations are places that riders have saved for booking again.',
  ],
  File: ['File', 'Manage file upload and scanning permissions for the AI Scan flow.'],
  FixedRouteForDisplay: [
    'Fixed Route for Display',
    'Fixed Routes for Display are lines with a timetable that riders can see next to your on-demand services.',
  ],
  Form: [
    'Form Setup',
    'Form Setup allows control over which fields must be filled out as part of a Case Template. For permissions affecting Case Forms themselves, see the Case category.',
  ],
  Group: [
    'Rider Group',
    "Rider Groups are lists of riders. Groups can have Conditions, which affect the ride requests a rider is allowed to make. A Group Membership is a record of a rider's membership in a Rider Group and can include more details affecting the requests the rider can make. ",
  ],
  Ivr: ['IVR', 'Interactive Voice Response'],
  Journey: [
    'Journey',
    'Journeys are trips that combine several legs, for example an on-demand ride and a train.',
  ],
  KnowledgeEntry: [
    'Knowledge Entry',
    'Knowledge Entries are the answers about your service that Tavro AI draws on.',
  ],
  MorvaneReporting: [
    'Operations Reporting',
    'Operations Reporting allows access to the Operations Reports area within Analytics.',
  ],
  OutboundAiCallConfiguration: [
    'Outbound AI Call Configuration',
    'Outbound AI Call Configuration controls when AI Voice calls riders, and what about.',
  ],
  Letter: ['Letter', 'Letters are templates for the documents sent to riders as part of a Case.'],
  MatchingOutcome: [
    'Matching Outcome',
    "Matching Outcomes are records of why a request was or wasn't matched to a vehicle.",
  ],
  NotificationDeliveryPolicy: [
    'Notification Delivery Policy',
    'The Notification Delivery Policy defines which sender and phone number notifications to riders come from.',
  ],
  NotificationSetting: [
    'Notification Preferences',
    'Notification Preferences define which notifications riders get, and their wording.',
  ],
  OperationalAlerts: [
    'Operational Alerts',
    'Operational Alerts tell platform users about events that may need action, such as late duties.',
  ],
  Organization: ['Organization', 'An Organization is a transportation system running on Tavro.'],
  OrganizationVariable: [
    'Organization Variables',
    'Organization Variables are values that your organization sets once and uses in many places.',
  ],
  PaymentMethod: [
    'Payment Method',
    'Payment Methods are records of personal payment methods riders have connected to their accounts, for example credit cards, debit cards, or Nimoca cards. They contain only limited information about the payment method to protect its security.',
  ],
  PaymentMethodType: [
    'Payment Method Type',
    'Payment Method Types are the ways to pay that your organization accepts.',
  ],
  PhoneNumber: [
    'Phone Number',
    'Phone Numbers are used to call riders and to send them text messages.',
  ],
  Platform: ['Platform'],
  Promo: ['Promo', 'Promos are discounts that riders can apply to their rides.'],
  Provider: [
    'Provider',
    'Providers are the companies that operate your vehicles and employ your drivers.',
  ],
  Vantri: [
    'Vantri',
    "Vantri is Tavro's product for planning and simulating new and modified on-demand services.",
  ],
  QuendaReporting: [
    'Quenda Reporting',
    'Quenda Reporting allows access to the Quenda Reports area within Analytics.',
  ],
  Request: [
    'Request',
    'Requests are ride bookings. Estimates are a preview of what rides are available, so that users can decide whether to proceed with booking a Request.',
  ],
  Review: [
    'Review',
    'Reviews are the ratings and comments that riders and drivers leave after a ride.',
  ],
  Rider: ['Rider'],
  RiderDriverRestriction: [
    'Rider-Driver Restriction',
    'Rider-Driver Restrictions prevent a specific rider from being matched with a specific driver.',
  ],
  RiderRiderRestriction: ['Rider-Rider Restriction'],
  RiderOnboardingFlow: [
    'Rider Guide',
    'The Rider Guide is shown when riders first use the rider interface. Platform Users with permission can customize its content to suit your brand and service setup.',
  ],
  RiderVehicleTypeRestriction: [
    'Allowed Vehicle Types',
    'Allowed Vehicle Types limit which vehicles a specific rider can be matched with.',
  ],
  RiderUser: ['Rider', 'Riders are user accounts that rides can be booked for.'],
  SidebarProductVisibility: [
    'Product Visibility',
    'Controls which products appear in the sidebar (products may require additional permissions to show up)',
  ],
  Service: [
    'Service',
    'Services define where, when, and how riders can travel. They include the zones, stops, and routes that rides are offered on.',
  ],
  Simulation: ['Simulation'],
  Ticket: [
    'Ticket',
    'Tickets are payment methods riders can use for any transit service, whether powered by Tavro or not.',
  ],
  Tip: [
    'Tip Policies',
    'Tip Policies define whether and how much riders can tip. Tips are the amounts that they gave.',
  ],
  UserBan: [
    'User Ban / User Suspension',
    'User Bans prevent a user from booking rides, for a limited time or for good.',
  ],
  Enforcement: [
    'Enforcement',
    'Enforcements are the measures taken against riders who have collected infractions.',
  ],
  CancellationRules: [
    'Cancellation Rules',
    'Cancellation Rules define which cancellations and no-shows count as infractions, and what follows from them.',
  ],
  EnforcementLetter: [
    'Enforcement Letter',
    'Enforcement Letters inform riders about an enforcement.',
  ],
  EnforcementLetterTemplate: [
    'Enforcement Letter Template',
    'Enforcement Letter Templates hold the wording of enforcement letters.',
  ],
  UserFleetAgreement: [
    'Rider-Fleet Agreement',
    'Rider-Fleet Agreements are records of a specific rider agreeing to ride with a specific 3rd-party fleet.',
  ],
  UserOwn: ['User Own'],
  Vehicle: [
    'Vehicle',
    'Vehicles are specific buses, vans, or cars that provide transit service when assigned to a duty. Inspections are forms drivers can be asked to fill out before and after their duty.',
  ],
  VehicleType: [
    'Vehicle Type',
    'Vehicle Types describe the seats and equipment that vehicles have in common.',
  ],
  Webhook: ['Webhook', 'Webhooks inform other software about events within Tavro Platform.'],
  Workflow: ['Workflow', 'Workflows run a series of steps automatically when an event occurs.'],
  NylasAdminGrant: [
    'Calendar & Availability',
    "Calendar & Availability connects platform users' calendars, so that appointments are only offered when they are free.",
  ],
  Fleet: ['Fleet'],
  TimeRule: [
    'Time Rule',
    'Time Rules define the days and hours during which a service or a fare applies.',
  ],
  RiderRepresentative: [
    'Rider Representative',
    'Rider Representatives are people who book and manage rides on behalf of a rider.',
  ],
  EamAsset: ['Asset', 'Assets are the vehicles and equipment that your organization maintains.'],
  EamContact: ['Contact', 'Contacts are the people involved in maintaining assets.'],
  EamMeterEntry: [
    'Meter Entries',
    "Meter Entries are readings of an asset's odometer or hour meter.",
  ],
  Gtfs: ['GTFS', 'GTFS is a common format for public transit schedules.'],
  GtfsRealtime: [
    'GTFS Realtime',
    'GTFS Realtime allows you to view vehicle positions and trip updates for your on-demand services (may require additional permissions)',
  ],
  EamServiceTask: [
    'Service Tasks',
    'Service Tasks are single pieces of maintenance work, such as an oil change.',
  ],
  EamServiceProgram: [
    'Service Programs',
    'Service Programs are collections of service schedules shared by similar assets.',
  ],
  EamServiceSchedule: [
    'Service Schedules',
    'Service Schedules define how often assets need service.',
  ],
  EamServiceScheduleTask: [
    'Service Schedule Tasks',
    'Service Schedule Tasks are the service tasks that are due under a service schedule.',
  ],
  EamServiceReminder: [
    'Service Reminders',
    "Service Reminders tell when an asset's next service is due.",
  ],
  EamWorkOrder: ['EAM Work Orders', 'Work Orders plan and track the maintenance work on an asset.'],
  ImportMapping: [
    'Import Mappings',
    'Import Mappings define which column of an imported file goes into which field.',
  ],
  EamServiceEntry: [
    'EAM Service Entries',
    'Service Entries are records of completed maintenance work.',
  ],
  EamPart: ['EAM Parts', 'EAM Parts'],
  EamIssue: ['EAM Issues', 'EAM Issues'],
  TripGroup: ['Trip Groups', 'Trip Groups are requests that travel together in one vehicle.'],
  EamInventory: ['Inventory', 'Inventory'],
  EamLocation: ['Locations', 'Locations'],
  EamPartRequest: [
    'Part Requests',
    'Part Requests ask for parts to be taken out of the inventory.',
  ],
  EamPurchaseOrder: ['Purchase Orders', 'Purchase Orders are orders of parts from a vendor.'],
  EamVendor: [
    'Vendors',
    'Vendors are the companies that parts and maintenance work are bought from.',
  ],
  EamInspectionForm: [
    'Inspection Forms',
    'Inspection Forms define what is checked during an inspection.',
  ],
  EamInspection: [
    'Inspections',
    "Inspections are records of an asset's condition at a point in time.",
  ],
  EamSetting: ['Settings', 'Settings apply to asset management as a whole.'],
  EamEnergyEntry: [
    'Energy Entries',
    'Energy Entries are records of an asset being fueled or charged.',
  ],
  TriageDefinition: [
    'Triage Definitions',
    'Triage Definitions hold the rules that sort cases by urgency.',
  ],
  DeadlineDefinition: [
    'Deadline Definitions',
    'Deadline Definitions hold the rules for when each step of a case is due.',
  ],
  FixedRouteOperations: [
    'Fixed Route Operations',
    'Fixed Route Operations cover the planning of lines with a timetable: their trips, blocks, and duties.',
  ],
  EligibilityUserInterface: [
    'Eligibility User Interface',
    'Control access to specific pages in Eligibility',
  ],
  QuendaUserInterface: ['Quenda User Interface', 'Control access to specific pages in Quenda'],
})
