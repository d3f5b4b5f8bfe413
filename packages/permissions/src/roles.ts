import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** The preset roles of an organisation's administrators. */
export const AdminRole = defineEnum([
  'administrator',
  'minimal',
  'operationsManager',
  'operationsAssistant',
  'schedulerContractor',
  'operationsContractor',
  'bookingAgent',
  'bookingAgentAssistant',
  'scheduler',
  'servicePlanner',
  'financeManager',
  'accessToMorvaneReports',
  'accessToOrviaReports',
  'accessToQuendaReports',
  'accessToAnalytics',
  'accessToAnalyticsReadOnly',
  'accessToVantri',
  'accessToOrvia',
  'accessToQuenda',
  'accessToAi',
  'developer',
  'eamAdmin',
  'eamViewer',
  'eamMaintainUser',
  'eamMaintainInspection',
  'eamInventoryExternal',
])
export type AdminRole = EnumValue<typeof AdminRole>

/** The roles of the platform's own staff. */
export const SuperAdminRole = defineEnum(
  [
    'rootSuperAdmin',
    'siteReliabilityEngineer',
    'engineeringLead',
    'partnerSuccess',
    'partnerSuccessLead',
    'defaultSuperAdmin',
    'testingSuperAdmin',
  ],
  { Root: 'rootSuperAdmin', Default: 'defaultSuperAdmin', Testing: 'testingSuperAdmin' },
)
export type SuperAdminRole = EnumValue<typeof SuperAdminRole>

/** The roles that come with a kind of account or token, without anyone assigning them. */
export const VirtualRole = defineEnum(['rider', 'driver', 'userOnlyToken'])
export type VirtualRole = EnumValue<typeof VirtualRole>
