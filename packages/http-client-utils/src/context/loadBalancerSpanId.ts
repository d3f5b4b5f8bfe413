import { LOAD_BALANCER_SPAN_ID_HTTP_HEADER } from './CrossServiceContext'

export type InboundHeaders = Record<string, string | undefined>

/** The span that the load balancer opened, from its own header or from a standard tracing one. */
export function findLoadBalancerSpanId(headers: InboundHeaders): string | undefined {
  return (
    readSpanId(headers[LOAD_BALANCER_SPAN_ID_HTTP_HEADER]) ??
    readTraceParent(headers.traceparent) ??
    readCloudTrace(headers['x-cloud-trace-context'])
  )
}

const isZero = (digits = '') => /^0+$/.test(digits)

function readSpanId(header = ''): string | undefined {
  const spanId = /^ ?([\da-f]{16}) ?$/.exec(header)?.[1]
  return isZero(spanId) ? undefined : spanId
}

/** W3C Trace Context: version, trace id, parent id and flags, with nothing after them in version 00. */
function readTraceParent(header = ''): string | undefined {
  const parts = /^ ?([\da-f]{2})-([\da-f]{32})-([\da-f]{16})-[\da-f]{2}(-.*)? ?$/.exec(header)
  const [, version, traceId, parentId, rest] = parts ?? []
  const isVersionKept = version !== 'ff' && !(version === '00' && rest)
  return isVersionKept && !isZero(traceId) && !isZero(parentId) ? parentId : undefined
}

/** "trace id/decimal span id;options", as Google Cloud's load balancers write it. */
function readCloudTrace(header = ''): string | undefined {
  const [trace = ''] = header.split(';')
  const [, span = '', ...more] = trace.split('/')
  const digits = span.trim()
  if (more.length > 0 || !/^\d+$/.test(digits) || isZero(digits)) return undefined
  return BigInt(digits).toString(16).padStart(16, '0')
}
