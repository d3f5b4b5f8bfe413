import type { CaseForm } from './forms'
import type {
  CaseCreatedInterface,
  CaseEventType,
  CasePriority,
  CaseTimerEventType,
} from '../vocabulary/case'

/** One row of the all-cases report. */
export type AllCasesReportExport = {
  caseId: string
  riderId: string
  riderName: string | null
  received: string
  caseTemplateId: string
  caseTemplateName: string
  status: string
  assignedToId: string | null
  assignedToName: string | null
  timerLimit: number | null
  timerState: CaseTimerEventType | null
  timerDaysCounted: number | null
  timerDaysUntilLimit: number | null
  timerDeadline: string | null
  notes: string | null
  priority?: CasePriority | null
  caseForms: CaseForm[] | null
}

/** One row of a case's activity log. */
export type CaseActivityLogReportExport = {
  time: string
  activity: CaseEventType
  createdInterface: EventSource
  authorId: string | null
  authorName: string | null
  details: Record<string, unknown>
}

/** The interface, or the engine, that an event came from. */
export type EventSource =
  CaseCreatedInterface | 'riderInterface' | 'driverInterface' | 'engine' | null

export type DataRetentionExport = {
  target?: 'case' | 'rider'
  id?: string
  triggerDate?: string
  retainUntilDate?: string
}
