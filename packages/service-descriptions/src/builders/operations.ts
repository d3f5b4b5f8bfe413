import type {
  Answer,
  HttpMethod,
  Operation,
  Parameter,
  Reference,
  RequestBody,
  SecurityRequirement,
} from './openapi'
import { type ParameterFields, toParameters, toPathParameters } from './parameters'
import { closed, int, list, open, type Shape, toSchema } from './schemas'

/** A body or an answer that is more, or less, than some JSON. */
export type Sent = { sent: Reference | Partial<RequestBody & Answer> }

export type OperationDetails = {
  summary?: string
  deprecated?: boolean
  /** Only the platform's own clients use it. */
  internal?: boolean
  /** The platform's token unless given. */
  access?: readonly SecurityRequirement[] | typeof anyone
  /** Beside the tag of its group. */
  tags?: readonly string[]
  /** The parts of the path that aren't uuids. */
  path?: ParameterFields
  /** The operation tells the parts of its path itself, which the path tells for all otherwise. */
  ownPath?: boolean
  /** Names of the document's shared parameters, and the operation's own ones. */
  query?: readonly (string | ParameterFields)[]
  headers?: ParameterFields
  body?: Shape | Sent
  /** An "Error" unless given. */
  failure?: Sent | typeof none
} & { [Status in 200 | 201 | 202 | 204 | 302 | 400 | 404 | 429 | 500]?: Shape | Sent }

export type DescribedOperation = {
  method: HttpMethod
  path: string
  /** What is known of the path's parts; nothing when the operation tells them itself. */
  pathFields?: ParameterFields
  operation: Operation
}

export const get = operationOf('get')
export const post = operationOf('post')
export const put = operationOf('put')
export const patch = operationOf('patch')
export const del = operationOf('delete')

/** Operations of one tag. */
export const tagged = (tag: string, operations: readonly DescribedOperation[]) =>
  operations.map(({ operation, ...rest }) => ({
    ...rest,
    operation: { ...operation, tags: [tag, ...(operation.tags ?? [])] },
  }))

const bearer: readonly SecurityRequirement[] = [{ Authorization: [] }]
/** No token is asked for. */
export const anyone = null
/** A partner's app that holds all of these scopes. */
export const app = (...scopes: string[]) => [{ App_OAuth: scopes }]
export const bearerOrApp = (...scopes: string[]) => [...bearer, ...app(...scopes)]

export const ownPath = true

export const none = null
export const empty: Sent = { sent: {} }

/** What is sent in another form than JSON, or in a choice of forms. */
export const as = (mediaTypes: string | readonly string[], shape: Shape): Sent => ({
  sent: {
    content: Object.fromEntries(
      [mediaTypes].flat().map((mediaType) => [mediaType, { schema: toSchema(shape) }]),
    ),
  },
})
const json = (shape: Shape) => as('application/json', shape)
const error: Sent = { sent: { description: 'Error', ...json('Error').sent } }

/** A body that can't be left out. */
export const always = (shape: Shape): Sent => ({ sent: { required: true, ...json(shape).sent } })

/** A body or an answer that the document keeps among its components. */
export const sharedBody = (name: string) => component(`requestBodies/${name}`)
export const sharedAnswer = (name: string) => component(`responses/${name}`)
const component = (place: string): Sent => ({ sent: { $ref: `#/components/${place}` } })

type PageForm = { isClosed?: boolean; isOptional?: boolean; count?: Shape }

/** One page of a longer list. */
export function page(row: Shape, { isClosed, isOptional, count = int() }: PageForm = {}) {
  const star = isOptional ? '' : '*'
  const fields = {
    [`total${star}`]: count,
    [`limit${star}`]: count,
    [`skip${star}`]: count,
    [`data${star}`]: list(row),
  }
  return isClosed ? closed(fields) : open(fields)
}

export function operationOf(method: HttpMethod) {
  return (
    path: string,
    operationId: string,
    details: OperationDetails = {},
  ): DescribedOperation => {
    const {
      access = bearer,
      path: pathFields = {},
      ownPath = false,
      query = [],
      headers = {},
      body,
      failure = error,
      internal,
      ...rest
    } = details
    const { summary, deprecated, tags, ...answers } = rest

    const parameters = [
      ...(ownPath ? toPathParameters(path, pathFields) : []),
      ...query.flatMap((each): readonly (Parameter | Reference)[] =>
        typeof each === 'string'
          ? [{ $ref: `#/components/parameters/${each}` }]
          : toParameters('query', each),
      ),
      ...toParameters('header', headers),
    ]
    const responses = Object.entries({ ...answers, ...(failure && { default: failure }) })

    return {
      method,
      path,
      ...(!ownPath && { pathFields }),
      operation: {
        operationId,
        ...(summary && { summary }),
        ...(deprecated && { deprecated }),
        ...(tags && { tags }),
        ...(parameters.length > 0 && { parameters }),
        ...(body && { requestBody: toRequestBody(body) }),
        responses: Object.fromEntries(
          responses.map(([status, answer]) => [status, toAnswer(answer)]),
        ),
        ...(access && { security: access }),
        ...(internal !== undefined && { 'x-internal': internal }),
      },
    }
  }
}

const toSent = (sent: Shape | Sent) =>
  typeof sent === 'object' && 'sent' in sent ? sent.sent : json(sent).sent

export const toRequestBody = (body: Shape | Sent) => toSent(body) as RequestBody | Reference

export function toAnswer(answer: Shape | Sent): Answer | Reference {
  const sent = toSent(answer)
  return '$ref' in sent ? sent : { description: '', ...sent }
}
