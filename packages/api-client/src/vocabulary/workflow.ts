/*
 * Lists the reasons for which a workflow is paused, as runtime values and a type.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const WorkflowPauseReason = defineEnum([
  'manuallyPausedByAdmin',
  'circularCallDetected',
  'tooManyFailures',
  'fetchAllError',
])
export type WorkflowPauseReason = EnumValue<typeof WorkflowPauseReason>
