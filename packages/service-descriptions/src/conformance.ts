import type { Answer, ApiDocument, Operation, RequestBody } from './builders/openapi'
import { findOperation } from './conformance/findOperation'
import { readQuery } from './conformance/readQuery'
import { resolve } from './conformance/resolve'
import { buildValidators } from './conformance/validators'

/** A request and how it was answered. Bodies are JSON; forms are left out. */
export type Exchange = {
  method: string
  /** Path and query, with or without the host. */
  address: string
  body?: unknown
  status: number
  answer?: unknown
}

/** Compares what is sent to a service, and what it answers, with the service's description. */
export function buildConformanceCheck(document: ApiDocument) {
  const { checkValue, checkParameters } = buildValidators(document)
  const root = new URL(document.servers[0]!.url).pathname

  const checkBody = ({ requestBody }: Operation, body: unknown) => {
    const described = requestBody && resolve<RequestBody>(document, requestBody)
    if (!described) return body === undefined ? [] : ['none is expected']
    const schema = described.content['application/json']?.schema
    return schema ? checkValue(schema, body ?? {}) : []
  }

  const checkAnswer = ({ responses }: Operation, { status, answer }: Exchange) => {
    const described = responses[status] ?? (status >= 400 ? responses.default : undefined)
    if (!described) {
      const expected = Object.keys(responses).filter((each) => each !== 'default')
      return [`the status is ${status}, not ${expected.join(' or ')}`]
    }
    const schema = resolve<Answer>(document, described).content?.['application/json']?.schema
    if (schema) return checkValue(schema, answer)
    return answer === undefined || answer === '' ? [] : ['none is expected']
  }

  return {
    /**
     * Lines such as "GET-service answer: brand.photoUrl is missing", with one for all items of a
     * list; nothing when the description doesn't know the address.
     */
    checkExchange(exchange: Exchange): string[] | undefined {
      const { pathname, searchParams } = new URL(exchange.address, document.servers[0]!.url)
      const found =
        pathname.startsWith(`${root}/`) &&
        findOperation(document, exchange.method, pathname.slice(root.length))
      if (!found) return undefined

      const { operation, parameters, inPath } = found
      const values = { ...inPath, ...readQuery(searchParams, parameters) }
      const departures = {
        // A refused request may well be wrong.
        ...(exchange.status < 400 && {
          address: checkParameters(operation, parameters, values),
          body: checkBody(operation, exchange.body),
        }),
        answer: checkAnswer(operation, exchange),
      }
      return Object.entries(departures).flatMap(([where, lines]) =>
        lines.map((line) => `${operation.operationId} ${where}: ${line}`),
      )
    },

    /** The same for one record, known by the name of its schema. */
    checkRecord(name: string, record: unknown): string[] {
      const schema = document.components.schemas[name]
      if (!schema) throw new Error(`No record is called ${name}`)
      return checkValue(schema, record).map((line) => `${name}: ${line}`)
    },
  }
}
