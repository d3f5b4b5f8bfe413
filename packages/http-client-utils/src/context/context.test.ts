/*
 * Exercises the tracing context from building through propagation to headers and back, using the
 * real propagator and no mocks. The round trips feed the headers of one hop into the builder of
 * the next, so sender and reader are checked against each other. The remaining tests cover load
 * balancer span ids and the data kept per request.
 */
import { CrossServiceContextBuilder } from './CrossServiceContextBuilder'
import { CrossServiceContextPropagator } from './CrossServiceContextPropagator'
import { findLoadBalancerSpanId } from './loadBalancerSpanId'
import { RequestDataContextPropagator } from './serverContexts'

const {
  applyToCurrentContext,
  buildContextForNewRootSpan,
  buildContextForNewSpan,
  buildContextFromInboundHttpHeaders,
  buildContextFromInboundHttpRequest,
  buildOutboundHttpHeaders,
} = CrossServiceContextBuilder

/**
 * The 4 that opens the third group is the version digit of a random UUID, so fixed texts such as
 * "from the headers" don't match.
 */
const uuid = expect.stringMatching(/^[\da-f]{8}-[\da-f]{4}-4/)

// `toEqual` fails on any further field that has a value, so this also proves that no parentSpanId
// was set.
test('without a context nothing is sent, and a new span has no parent', () => {
  expect(buildOutboundHttpHeaders()).toEqual({})
  const span = { correlationId: uuid, spanId: uuid, rootSpanLabel: 'unknown' }
  expect(buildContextForNewSpan()).toEqual(span)
})

test('overlapping chains of work each keep their own context to the next service', async () => {
  const serve = (label: string) =>
    CrossServiceContextPropagator.runWithContext(buildContextForNewRootSpan(label), async () => {
      // The awaits on both sides of the change let the two chains interleave; a context kept in a
      // plain shared variable would mix them up.
      await Promise.resolve()
      CrossServiceContextPropagator.setOrganizationId(`of ${label}`)
      await Promise.resolve()
      const current = CrossServiceContextPropagator.getContext()
      expect(buildContextForNewSpan()).toMatchObject({
        correlationId: current?.correlationId,
        parentSpanId: current?.spanId,
      })
      // The merge has to give a new object, or the empty workflowId would end up in the context
      // that the chain still uses.
      expect(applyToCurrentContext({ workflowId: '' })).not.toBe(current)
      const headers = buildOutboundHttpHeaders()
      return buildContextFromInboundHttpHeaders({ headers, rootSpanLabel: 'GET /' })
    })

  const received = await Promise.all([serve('nightly report'), serve('import')])
  expect(received).toMatchObject([
    { rootSpanLabel: 'nightly report', organizationId: 'of nightly report', parentSpanId: uuid },
    { rootSpanLabel: 'import', organizationId: 'of import', parentSpanId: uuid },
  ])
})

// The list is sent as an empty header value, which splits and filters back to []. The empty text
// is left out by the sender, so its header is missing on arrival.
test('an empty list of workflows arrives as one, an empty text not at all', () => {
  const context = { ...buildContextForNewRootSpan('import'), parentWorkflowIds: [], workflowId: '' }
  const headers = CrossServiceContextPropagator.runWithContext(context, buildOutboundHttpHeaders)
  const received = buildContextFromInboundHttpHeaders({ headers, rootSpanLabel: 'GET /' })
  expect(received).toMatchObject({ parentWorkflowIds: [], workflowId: undefined })
})

test('a valid context in the body wins over the headers', () => {
  const crossServiceContext = buildContextForNewRootSpan('import')
  const request = {
    method: 'post',
    route: '/x',
    headers: { 'tavro-parent-workflow-ids': 'a,,b', 'tavro-span-id': 'from the headers' },
  }
  const { correlationId, spanId } = crossServiceContext
  // The parent is the span from the body, and the headers add nothing: their workflow ids would
  // make `toEqual` fail.
  expect(buildContextFromInboundHttpRequest({ ...request, body: { crossServiceContext } })).toEqual(
    { correlationId, rootSpanLabel: 'import', spanId: uuid, parentSpanId: spanId },
  )

  // An empty label makes the body's context invalid as a whole, so its valid ids are ignored too
  // and the label is built from the method and route.
  const unnamed = { ...crossServiceContext, rootSpanLabel: '' }
  expect(
    buildContextFromInboundHttpRequest({ ...request, body: { crossServiceContext: unnamed } }),
  ).toMatchObject({
    rootSpanLabel: 'POST /x',
    parentSpanId: 'from the headers',
    parentWorkflowIds: ['a', 'b'],
  })
})

const trace = 'a'.repeat(32)
const span = '00000000000000ab'

// An id of zeros counts as missing, so the second case falls through to the cloud header, where
// decimal 255 becomes ff padded to 16 digits. Text after the flags is refused in version 00 but
// accepted in 01, and version ff is refused outright.
test.each([
  [{ 'tavro-lb-span-id': ` ${span}`, 'x-cloud-trace-context': 'x/255' }, span],
  [
    { 'tavro-lb-span-id': '0'.repeat(16), 'x-cloud-trace-context': 'x/255;o=1' },
    `${'0'.repeat(14)}ff`,
  ],
  [{ 'x-cloud-trace-context': 'x/0' }, undefined],
  [{ 'x-cloud-trace-context': 'x/1/2' }, undefined],
  [{ traceparent: `00-${trace}-${span}-01` }, span],
  [{ traceparent: `00-${trace}-${span}-01-more` }, undefined],
  [{ traceparent: `01-${trace}-${span}-01-more` }, span],
  [{ traceparent: `ff-${trace}-${span}-01` }, undefined],
  [{ traceparent: `00-${'0'.repeat(32)}-${span}-01` }, undefined],
])('the load balancer span of %j is %s', (headers, spanId) => {
  expect(findLoadBalancerSpanId(headers)).toBe(spanId)
})

test('request data is added only where a request is served', () => {
  // With nothing current, the record is merged into a throwaway object, so `lost` must not show up
  // in the request below.
  RequestDataContextPropagator.addData({ lost: true })
  const data = RequestDataContextPropagator.runWithContext({ path: '/x' }, () => {
    RequestDataContextPropagator.addData({ rider: '1' })
    return RequestDataContextPropagator.getContext()
  })
  expect(data).toEqual({ path: '/x', rider: '1' })
})
