/*
 * Creates the tracing context for a hop: fresh ids at a root, or a new span whose parent is the
 * span before it. An inbound request is read from a valid context in its body first and from its
 * headers otherwise, while work already under way starts from the propagator's current context.
 * Nothing here makes a result current, so a caller still has to hand it to
 * `CrossServiceContextPropagator.runWithContext`.
 */
import { buildOutboundHttpHeaders } from './buildOutboundHttpHeaders'
import {
  AI_VOICE_CONVERSATION_ID_HTTP_HEADER,
  CORRELATION_ID_HTTP_HEADER,
  MISSING_CONTEXT,
  ORGANIZATION_ID_HTTP_HEADER,
  PARENT_WORKFLOW_RUN_ID_HTTP_HEADER,
  ROOT_SPAN_LABEL_HTTP_HEADER,
  SPAN_ID_HTTP_HEADER,
  WORKFLOW_ID_HTTP_HEADER,
  WORKFLOW_RUN_ID_HTTP_HEADER,
  isCrossServiceContext,
  type CrossServiceContext,
} from './CrossServiceContext'
import { CrossServiceContextPropagator } from './CrossServiceContextPropagator'
import { findLoadBalancerSpanId, type InboundHeaders } from './loadBalancerSpanId'

type InboundRequest = { headers: InboundHeaders; body?: unknown; method: string; route: string }

const newId = () => globalThis.crypto.randomUUID()

/** Makes the context of a hop: at the root of a chain, from what came in, or below the current one. */
export const CrossServiceContextBuilder = {
  buildOutboundHttpHeaders,

  buildContextForNewRootSpan(rootSpanLabel: string): CrossServiceContext {
    return { correlationId: newId(), spanId: newId(), rootSpanLabel }
  },

  getFallbackValues(): CrossServiceContext {
    // Called through the constant's name, not `this`, so that the functions keep working when
    // destructured.
    return CrossServiceContextBuilder.buildContextForNewRootSpan(MISSING_CONTEXT)
  },

  // Without a current context this starts a separate chain labelled "unknown", with no parent,
  // instead of failing.
  buildContextForNewSpan(): CrossServiceContext {
    const current = CrossServiceContextPropagator.getContext()
    return current ? continueAsNewSpan(current) : CrossServiceContextBuilder.getFallbackValues()
  },

  // Returns a merged copy with the same span and leaves the current context as it was. A field
  // passed as undefined still overwrites.
  applyToCurrentContext(fields: Partial<CrossServiceContext>): CrossServiceContext {
    const current = CrossServiceContextPropagator.getContext()
    return { ...(current ?? CrossServiceContextBuilder.getFallbackValues()), ...fields }
  },

  buildContextFromInboundHttpRequest(request: InboundRequest): CrossServiceContext {
    const rootSpanLabel = `${request.method.toUpperCase()} ${request.route}`
    return (
      CrossServiceContextBuilder.buildFromHttpBody(request.body) ??
      CrossServiceContextBuilder.buildContextFromInboundHttpHeaders({
        headers: request.headers,
        rootSpanLabel,
      })
    )
  },

  // Undefined, for a missing or invalid context, sends the caller on to the headers.
  buildFromHttpBody(body: unknown): CrossServiceContext | undefined {
    const { crossServiceContext } = (body ?? {}) as { crossServiceContext?: unknown }
    if (isCrossServiceContext(crossServiceContext)) return continueAsNewSpan(crossServiceContext)
  },

  // The sender's span id becomes the parent here. A list header "a,,b" gives ["a", "b"] and an
  // empty one gives [], while a missing header leaves the field undefined.
  buildContextFromInboundHttpHeaders(inbound: {
    headers: InboundHeaders
    rootSpanLabel: string
  }): CrossServiceContext {
    const { headers, rootSpanLabel } = inbound
    return {
      correlationId: headers[CORRELATION_ID_HTTP_HEADER] ?? newId(),
      spanId: newId(),
      parentSpanId: headers[SPAN_ID_HTTP_HEADER],
      rootSpanLabel: headers[ROOT_SPAN_LABEL_HTTP_HEADER] ?? rootSpanLabel,
      workflowId: headers[WORKFLOW_ID_HTTP_HEADER],
      workflowRunId: headers[WORKFLOW_RUN_ID_HTTP_HEADER],
      parentWorkflowIds: headers[PARENT_WORKFLOW_RUN_ID_HTTP_HEADER]?.split(',').filter(Boolean),
      organizationId: headers[ORGANIZATION_ID_HTTP_HEADER],
      loadBalancerSpanId: findLoadBalancerSpanId(headers),
      aiVoiceConversationId: headers[AI_VOICE_CONVERSATION_ID_HTTP_HEADER],
    }
  },
}

/**
 * Carries over everything but the span pair: span B with parent A gives a new span with parent B.
 */
function continueAsNewSpan(context: CrossServiceContext): CrossServiceContext {
  return { ...context, spanId: newId(), parentSpanId: context.spanId }
}
