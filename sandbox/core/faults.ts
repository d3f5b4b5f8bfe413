import { z } from 'zod'

import { ErrorName } from '@quillon/error-types/ErrorName'

export const faultFields = {
  /** Absent: any method. */
  method: z.enum(['GET', 'POST', 'PATCH', 'PUT', 'DELETE']).optional(),
  /** As the log shows it; `*` stands for any one segment. Absent: any path. */
  path: z.string().startsWith('/').optional(),
  /**
   * "error" answers with `status` and does nothing, "page" does so with a page, as a firewall or a hotel's
   * network would; without `status` it is a success. "hang" never answers. The others do what was asked:
   * "late" only after `seconds`, whether or not anyone still waits; "twice", as when a phone's network library
   * sends a call anew by itself, of which the app gets the second answer; of the other three the answer is
   * "lost" on its way, "malformed" or "empty".
   */
  kind: z.enum(['error', 'page', 'hang', 'lost', 'malformed', 'empty', 'late', 'twice']),
  seconds: z.number().positive().optional(),
  status: z.number().int().min(400).max(599).optional(),
  /** The error's name, where the status alone doesn't tell it. */
  name: z.enum(ErrorName).optional(),
  /** Absent: until the faults are cleared. */
  times: z.number().int().positive().optional(),
  /** The line goes with the answer: so many requests after it get none either. */
  outage: z.number().int().positive().optional(),
}

export type Fault = z.output<z.ZodObject<typeof faultFields>>

export class Faults {
  #faults: Fault[] = []

  add(fault: Fault) {
    this.#faults.push({ ...fault })
  }

  clear() {
    this.#faults = []
  }

  /** The fault that strikes this request, if any; it counts as used. */
  take(method: string, path: string): Fault | undefined {
    const fault = this.#faults.find(
      (each) => (each.method ?? method) === method && matches(each.path, path),
    )
    if (fault?.times && --fault.times === 0) this.#faults = this.#faults.filter((f) => f !== fault)
    if (fault?.outage) this.#faults.unshift({ kind: 'lost', times: fault.outage })
    return fault
  }
}

function matches(pattern: string | undefined, path: string) {
  if (pattern === undefined) return true
  const [wanted, actual] = [pattern.split('/'), path.split('/')]
  return (
    wanted.length === actual.length &&
    wanted.every((segment, index) => segment === '*' || segment === actual[index])
  )
}

const usualNames: Record<number, ErrorName> = {
  400: 'BadRequestError',
  401: 'UnauthorizedError',
  403: 'ForbiddenError',
  404: 'NotFoundError',
  409: 'ConflictError',
  429: 'RateLimitError',
  503: 'TemporarilyUnavailableError',
}

/** Answers in the way of the fault; `answer` does what was asked. */
export async function answerWithFault(
  {
    kind,
    status = kind === 'page' ? 200 : 500,
    name = usualNames[status] ?? 'InternalServerError',
    seconds = 10,
  }: Fault,
  answer: () => Promise<Response>,
): Promise<Response> {
  if (kind === 'error') {
    return Response.json({ name, message: 'The sandbox was told to fail here' }, { status })
  }
  if (kind === 'page') {
    const headers = { 'Content-Type': 'text/html' }
    return new Response('<html>Somebody else’s page</html>', { status, headers })
  }
  if (kind === 'hang') return new Promise(() => {})
  if (kind === 'late') {
    await new Promise((resolve) => setTimeout(resolve, seconds * 1000))
    return answer()
  }

  const answered = await answer()
  if (kind === 'twice') return answer()
  const given = answered.status === 204 && kind !== 'empty' ? 200 : answered.status
  if (kind === 'empty') return new Response(null, { status: given })
  if (kind === 'malformed') return new Response('{"id": "', { status: given })
  // Breaks off after the first byte. Dropping the connection before any answer would not do:
  // browsers then send the request once more by themselves, and it takes effect twice.
  const headers = { 'Content-Length': '1000', Connection: 'close' }
  return new Response('{', { status: given, headers })
}
