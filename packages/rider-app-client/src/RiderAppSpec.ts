/*
 * Turns the rider app's contract into an OpenAPI description. `describeRoutes` walks the nested
 * contract, `describeRoute` converts each route it finds, and the Zod schemas pass through
 * `toSchema` on the way. Routes therefore need no second description by hand.
 */
import { z } from 'zod'

import type { Contract, ContractRoute } from '@quillon/http-client-utils/typed-rest/contract'
import {
  anyone,
  type DescribedOperation,
  describeService,
  type HttpMethod,
  none,
  operationOf,
  ownPath,
  type ParameterFields,
  type Schema,
  str,
} from '@quillon/service-descriptions/builders'

import { contract } from './contract'

/** The rider app's own back end, in the words of its contract. */
export const RiderAppSpec = describeService({
  openapi: '3.0.2',
  info: {
    version: '1.0.0',
    title: 'Rider App API',
    description: "The rider app's back end for its front end.",
  },
  operations: () => describeRoutes(contract),
  schemas: {},
})

/**
 * Group names pile up as tags on the way down: the route `post` under `rider` and `location` gets
 * the tags `rider` and `location`.
 */
function describeRoutes(tree: Contract, tags: readonly string[] = []): DescribedOperation[] {
  return Object.entries(tree).flatMap(([name, entry]) =>
    isRoute(entry) ? describeRoute(entry, tags, name) : describeRoutes(entry, [...tags, name]),
  )
}

/**
 * A group could itself have a member called `path`, but that would be an object, so the test is
 * for a string.
 */
const isRoute = (entry: Contract | ContractRoute): entry is ContractRoute =>
  typeof entry.path === 'string'

function describeRoute(
  { method, path, query, body, responses, summary }: ContractRoute,
  tags: readonly string[],
  name: string,
) {
  const describe = operationOf(method.toLowerCase() as HttpMethod)
  // `/riderApp/rider/location/:requestId` becomes `/riderApp/rider/location/{requestId}`, with the
  // operation name `rider.location.post`.
  return describe(path.replace(/:(\w+)/g, '{$1}'), [...tags, name].join('.'), {
    summary,
    tags,
    internal: true,
    access: anyone,
    ownPath,
    path: Object.fromEntries([...path.matchAll(/:(\w+)/g)].map(([, part]) => [part, str()])),
    query: query && [toParameterFields(toSchema(query, 'input'))],
    body: body && toSchema(body, 'input'),
    200: responses[200] && toSchema(responses[200], 'output'),
    failure: none,
  })
}

/**
 * `input` describes what a caller may send, `output` what parsing yields; the two differ where a
 * schema converts or fills in values.
 */
const toSchema = (schema: z.ZodType, io: 'input' | 'output') =>
  z.toJSONSchema(schema, {
    target: 'openapi-3.0',
    io,
    // `Number(null)` is 0, so a coerced number accepts null, which the generated schema would not
    // show. The change is made on `jsonSchema` in place.
    override({ zodSchema, jsonSchema }) {
      // What becomes a number by itself may also be null.
      const { def } = zodSchema._zod
      if (def.type === 'number' && 'coerce' in def && def.coerce) jsonSchema.nullable = true
    },
  }) as Schema

/**
 * A trailing `*` marks a required parameter: the reports' query gives `from*` and `to`.
 */
const toParameterFields = ({ properties = {}, required = [] }: Schema): ParameterFields =>
  Object.fromEntries(
    Object.entries(properties).map(([name, schema]) => [
      required.includes(name) ? `${name}*` : name,
      schema,
    ]),
  )
