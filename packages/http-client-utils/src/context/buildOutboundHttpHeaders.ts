import {
  AI_VOICE_CONVERSATION_ID_HTTP_HEADER,
  CORRELATION_ID_HTTP_HEADER,
  LOAD_BALANCER_SPAN_ID_HTTP_HEADER,
  ORGANIZATION_ID_HTTP_HEADER,
  PARENT_WORKFLOW_RUN_ID_HTTP_HEADER,
  ROOT_SPAN_LABEL_HTTP_HEADER,
  SPAN_ID_HTTP_HEADER,
  WORKFLOW_ID_HTTP_HEADER,
  WORKFLOW_RUN_ID_HTTP_HEADER,
} from './CrossServiceContext'
import { CrossServiceContextPropagator } from './CrossServiceContextPropagator'

/** The headers that carry the current context; none where no context is current. */
export function buildOutboundHttpHeaders(): Record<string, string> {
  const context = CrossServiceContextPropagator.getContext()
  if (!context) return {}
  const { parentWorkflowIds } = context
  return {
    ...filled(CORRELATION_ID_HTTP_HEADER, context.correlationId),
    ...filled(SPAN_ID_HTTP_HEADER, context.spanId),
    ...filled(ROOT_SPAN_LABEL_HTTP_HEADER, context.rootSpanLabel),
    ...filled(WORKFLOW_ID_HTTP_HEADER, context.workflowId),
    ...filled(WORKFLOW_RUN_ID_HTTP_HEADER, context.workflowRunId),
    // An empty list travels as an empty value, which reads back as an empty list.
    ...(parentWorkflowIds && { [PARENT_WORKFLOW_RUN_ID_HTTP_HEADER]: parentWorkflowIds.join(',') }),
    ...filled(ORGANIZATION_ID_HTTP_HEADER, context.organizationId),
    ...filled(LOAD_BALANCER_SPAN_ID_HTTP_HEADER, context.loadBalancerSpanId),
    ...filled(AI_VOICE_CONVERSATION_ID_HTTP_HEADER, context.aiVoiceConversationId),
  }
}

function filled(header: string, value: string | undefined) {
  return value ? { [header]: value } : {}
}
