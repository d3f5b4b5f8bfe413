/*
 * Composes the set lists of the baseline role and of the roles that open single products. Each
 * product list spreads the baseline first, then adds the sidebar entry that shows the product and
 * the sets needed to work in it. The lists hold set names, not permissions; expansion happens
 * later, where the roles are mapped. pick accepts only names that exist in the given area, so a
 * misspelt member fails to compile.
 */
import { pick } from './pick'
import {
  AdminUserPermissionSet,
  CommentPermissionSet,
  EventPermissionSet,
  OrganizationPermissionSet,
  PlatformPermissionSet,
  SidebarProductVisibilityPermissionSet,
} from '../areas/administration'
import {
  AnalyticsPermissionSet,
  MorvaneReportingPermissionSet,
  OrviaReportingPermissionSet,
  QuendaReportingPermissionSet,
  VantriPermissionSet,
} from '../areas/analytics'
import {
  CasePermissionSet,
  CaseTypePermissionSet,
  DeadlineDefinitionPermissionSet,
  EligibilityDeadlineDefinitionPermissionSet,
  EligibilityTriageDefinitionPermissionSet,
  FormPermissionSet,
  LetterPermissionSet,
  NylasAdminGrantPermissionSet,
  QuendaDeadlineDefinitionPermissionSet,
  QuendaTriageDefinitionPermissionSet,
  TriageDefinitionPermissionSet,
} from '../areas/cases'
import { AiPermissionSet } from '../areas/communication'
import { GroupPermissionSet, RiderUserPermissionSet } from '../areas/riders'

/**
 * The baseline of six sets that the lists below include. It must stay above them, because they
 * spread it while the module loads. A set added here reaches every product role in this file.
 */
export const minimal = [
  ...pick(PlatformPermissionSet, 'UsePortal'),
  ...pick(
    OrganizationPermissionSet,
    'ViewConfiguration',
    'ViewBackupSettings',
    'ViewCustomSchemas',
  ),
  ...pick(AdminUserPermissionSet, 'EditOwn', 'View'),
]

/**
 * Comes to eight sets: the six of the baseline, the sidebar entry and the chat itself.
 */
export const accessToAi = [
  ...minimal,
  ...pick(SidebarProductVisibilityPermissionSet, 'ShowAiProduct'),
  ...pick(AiPermissionSet, 'Chat'),
]

/**
 * Grants ReadOnlyV2 in place of Access, and leaves out the Kestrin sidebar entry and the editing
 * of custom calculations that the fuller role below has.
 */
export const accessToAnalyticsReadOnly = [
  ...minimal,
  ...pick(SidebarProductVisibilityPermissionSet, 'ShowAnalyticsProduct'),
  ...pick(AnalyticsPermissionSet, 'ReadOnlyV2'),
]

/**
 * Not built on the read-only list: it holds Access without ReadOnlyV2, so a set added to one does
 * not reach the other.
 */
export const accessToAnalytics = [
  ...minimal,
  ...pick(SidebarProductVisibilityPermissionSet, 'ShowAnalyticsProduct', 'ShowKestrinProduct'),
  ...pick(AnalyticsPermissionSet, 'Access', 'EditCubeCustomCalculation'),
]

/**
 * Shows the same two sidebar products as full analytics access, but grants no set of
 * AnalyticsPermissionSet. The reports have sets of their own.
 */
export const accessToMorvaneReports = [
  ...minimal,
  ...pick(SidebarProductVisibilityPermissionSet, 'ShowKestrinProduct', 'ShowAnalyticsProduct'),
  ...pick(MorvaneReportingPermissionSet, 'View', 'Write', 'Delete', 'Export', 'CustomExport'),
]

/**
 * Besides the reports, this role can view riders and events, which the Morvane reports role does
 * not include.
 */
export const accessToOrviaReports = [
  ...minimal,
  ...pick(SidebarProductVisibilityPermissionSet, 'ShowKestrinProduct', 'ShowAnalyticsProduct'),
  ...pick(OrviaReportingPermissionSet, 'View', 'Write', 'Delete', 'Export'),
  ...pick(RiderUserPermissionSet, 'View'),
  ...pick(EventPermissionSet, 'View'),
]

/**
 * Matches the Orvia reports role except for the reporting area, so a change to one usually raises
 * the question of the other.
 */
export const accessToQuendaReports = [
  ...minimal,
  ...pick(SidebarProductVisibilityPermissionSet, 'ShowKestrinProduct', 'ShowAnalyticsProduct'),
  ...pick(QuendaReportingPermissionSet, 'View', 'Write', 'Delete', 'Export'),
  ...pick(RiderUserPermissionSet, 'View'),
  ...pick(EventPermissionSet, 'View'),
]

/**
 * The sidebar entry and Access are separate sets: the first shows the product, the second grants
 * its use, and the role needs both.
 */
export const accessToVantri = [
  ...minimal,
  ...pick(SidebarProductVisibilityPermissionSet, 'ShowVantriProduct'),
  ...pick(VantriPermissionSet, 'Access'),
]

/**
 * Covers case work from forms and letters to appointments, together with the riders and groups
 * involved. It already contains the reporting, rider and event sets of accessToOrviaReports, but
 * not that role's Kestrin and analytics sidebar entries. Triage definitions can only be viewed,
 * while the general deadline definitions can also be written.
 */
export const accessToOrvia = [
  ...minimal,
  ...pick(SidebarProductVisibilityPermissionSet, 'ShowEligibilityProduct'),
  ...pick(PlatformPermissionSet, 'ViewSensitiveInformation'),
  ...pick(FormPermissionSet, 'Write', 'WriteContents', 'View', 'ViewContents'),
  ...pick(LetterPermissionSet, 'Write', 'View'),
  ...pick(CaseTypePermissionSet, 'Write', 'View'),
  ...pick(
    CasePermissionSet,
    'View',
    'ViewForms',
    'ViewLetters',
    'Write',
    'WriteForms',
    'WriteLetters',
    'WriteStatus',
    'ViewAppointments',
    'WriteAppointments',
  ),
  ...pick(OrviaReportingPermissionSet, 'View', 'Write', 'Delete', 'Export'),
  ...pick(
    GroupPermissionSet,
    'View',
    'ViewMembership',
    'ViewCondition',
    'WriteMembership',
    'ViewCondition',
    'ImportMembership',
    'ExportMembership',
  ),
  ...pick(EventPermissionSet, 'View'),
  ...pick(CommentPermissionSet, 'View', 'Write'),
  ...pick(RiderUserPermissionSet, 'View', 'New', 'Edit', 'Archive', 'Delete', 'SetPhonePin'),
  ...pick(NylasAdminGrantPermissionSet, 'Auth', 'View', 'ViewOwn', 'WriteOwn'),
  ...pick(TriageDefinitionPermissionSet, 'View'),
  ...pick(EligibilityTriageDefinitionPermissionSet, 'View'),
  ...pick(DeadlineDefinitionPermissionSet, 'View', 'Write'),
  ...pick(EligibilityDeadlineDefinitionPermissionSet, 'View'),
]

/**
 * Parallel to accessToOrvia, with four differences: the sidebar product, the reporting area, and
 * the product's own triage and deadline definitions. The shared sets are written out in both
 * lists, so a change meant for both products has to be made twice.
 */
export const accessToQuenda = [
  ...minimal,
  ...pick(SidebarProductVisibilityPermissionSet, 'ShowQuendaProduct'),
  ...pick(PlatformPermissionSet, 'ViewSensitiveInformation'),
  ...pick(FormPermissionSet, 'Write', 'WriteContents', 'View', 'ViewContents'),
  ...pick(LetterPermissionSet, 'Write', 'View'),
  ...pick(CaseTypePermissionSet, 'Write', 'View'),
  ...pick(
    CasePermissionSet,
    'View',
    'ViewForms',
    'ViewLetters',
    'Write',
    'WriteForms',
    'WriteLetters',
    'WriteStatus',
    'ViewAppointments',
    'WriteAppointments',
  ),
  ...pick(
    GroupPermissionSet,
    'View',
    'ViewMembership',
    'ViewCondition',
    'WriteMembership',
    'ViewCondition',
    'ImportMembership',
    'ExportMembership',
  ),
  ...pick(EventPermissionSet, 'View'),
  ...pick(CommentPermissionSet, 'View', 'Write'),
  ...pick(RiderUserPermissionSet, 'View', 'New', 'Edit', 'Archive', 'Delete', 'SetPhonePin'),
  ...pick(NylasAdminGrantPermissionSet, 'Auth', 'View', 'ViewOwn', 'WriteOwn'),
  ...pick(QuendaReportingPermissionSet, 'View', 'Write', 'Delete', 'Export'),
  ...pick(TriageDefinitionPermissionSet, 'View'),
  ...pick(QuendaTriageDefinitionPermissionSet, 'View'),
  ...pick(DeadlineDefinitionPermissionSet, 'View', 'Write'),
  ...pick(QuendaDeadlineDefinitionPermissionSet, 'View'),
]
