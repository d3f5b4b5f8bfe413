import { isUuid } from '../uuid'

/** Joins the logs of one user action across the platform's services. */
export type CrossServiceContext = {
  /** The same on every hop of a chain. */
  correlationId: string
  /** New on every hop. */
  spanId: string
  /** Names the root of the chain. */
  rootSpanLabel: string
  /** The span that called this one. */
  parentSpanId?: string
  workflowId?: string
  workflowRunId?: string
  parentWorkflowIds?: string[]
  organizationId?: string
  loadBalancerSpanId?: string
  aiVoiceConversationId?: string
}

export const CORRELATION_ID_HTTP_HEADER = 'tavro-correlation-id'
export const SPAN_ID_HTTP_HEADER = 'tavro-span-id'
export const ROOT_SPAN_LABEL_HTTP_HEADER = 'tavro-root-span-label'
export const WORKFLOW_ID_HTTP_HEADER = 'tavro-workflow-id'
export const WORKFLOW_RUN_ID_HTTP_HEADER = 'tavro-workflow-run-id'
export const PARENT_WORKFLOW_RUN_ID_HTTP_HEADER = 'tavro-parent-workflow-ids'
export const ORGANIZATION_ID_HTTP_HEADER = 'tavro-organization-id'
export const LOAD_BALANCER_SPAN_ID_HTTP_HEADER = 'tavro-lb-span-id'
export const AI_VOICE_CONVERSATION_ID_HTTP_HEADER = 'tavro-ai-voice-conversation-id'

/** The root label of a context made where none existed. */
export const MISSING_CONTEXT = 'unknown'

export function isCrossServiceContext(value: unknown): value is CrossServiceContext {
  const { correlationId, spanId, rootSpanLabel } = (value ?? {}) as Record<string, unknown>
  return (
    isUuid(correlationId) &&
    isUuid(spanId) &&
    typeof rootSpanLabel === 'string' &&
    rootSpanLabel !== ''
  )
}
