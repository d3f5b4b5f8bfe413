/*
 * Lists the fixed values that describe cases: their statuses, stages, timer events, origins,
 * priorities, log entries and links. Each constant has a type of the same name derived from it, so
 * adding a value to the list widens the type as well. The schemas check incoming data against
 * several of these lists, and a value missing there is rejected.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const CaseStatusStatus = defineEnum(['active', 'archived'])
export type CaseStatusStatus = EnumValue<typeof CaseStatusStatus>

/** The colour in which a case status is shown. */
export const CaseStatusTheme = defineEnum([
  'red',
  'yellow',
  'green',
  'blue',
  'purple',
  'coolGray',
  'gray',
])
export type CaseStatusTheme = EnumValue<typeof CaseStatusTheme>

/**
 * Separate from a case's own status, which is an id: `CaseQuery` can filter by `stages` and by
 * `statusId`.
 */
export const CaseStatusStage = defineEnum(['todo', 'inProgress', 'done'])
export type CaseStatusStage = EnumValue<typeof CaseStatusStage>

export const CaseTimerEventType = defineEnum(['start', 'stop'])
export type CaseTimerEventType = EnumValue<typeof CaseTimerEventType>

/**
 * The second argument gives the values shorter member names, such as `Ivr` for `'ivrInterface'`.
 * The rider value here is `'orviaRiderInterface'`; plain `'riderInterface'` belongs only to the
 * wider `EventSource` of the reports.
 */
export const CaseCreatedInterface = defineEnum(
  [
    'adminInterface',
    'orviaRiderInterface',
    'ivrInterface',
    'aiVoiceInterface',
    'aiChatInterface',
    'externalInterface',
  ],
  {
    Admin: 'adminInterface',
    OrviaRider: 'orviaRiderInterface',
    Ivr: 'ivrInterface',
    AiVoice: 'aiVoiceInterface',
    AiChat: 'aiChatInterface',
    External: 'externalInterface',
  },
)
export type CaseCreatedInterface = EnumValue<typeof CaseCreatedInterface>

export const CasePriority = defineEnum(['low', 'medium', 'high', 'urgent'])
export type CasePriority = EnumValue<typeof CasePriority>

export const UserType = defineEnum(['rider', 'driver', 'admin'])
export type UserType = EnumValue<typeof UserType>

/** What the activity log of a case tells. */
export const CaseEventType = defineEnum([
  'caseCreated',
  'caseUpdated',
  'caseFormCreated',
  'caseFormUpdated',
  'caseLetterCreated',
  'caseLetterUpdated',
  'letterGenerated',
  'caseTagAdded',
  'caseTagRemoved',
  'appointmentCreated',
  'appointmentUpdated',
  'appointmentCancelled',
  'deadlineStarted',
  'deadlineCompleted',
  'deadlineBreached',
])
export type CaseEventType = EnumValue<typeof CaseEventType>

/** The platform's objects that a case can be linked to. */
export const CaseObjectLinkType = defineEnum(
  ['rider', 'driver', 'duty', 'service', 'request', 'fleet', 'groupMembership', 'vehicle', 'block'],
  { Membership: 'groupMembership' },
)
export type CaseObjectLinkType = EnumValue<typeof CaseObjectLinkType>

export const SuggestedActionType = defineEnum(['tag', 'link', 'priority'])
export type SuggestedActionType = EnumValue<typeof SuggestedActionType>
