/*
 * Assembles an OpenAPI document from described operations, schemas and shared components.
 * `describeService` fills in defaults and builds the request bodies and responses at once, but
 * leaves `paths` and `components.schemas` to getters that build on first read and then keep the
 * result. `toPaths` groups the operations by path, and `describePath` adds the path parameters
 * they share.
 */
import type { ApiDocument, Components, PathItem, SecurityScheme } from './openapi'
import { type DescribedOperation, type Sent, toAnswer, toRequestBody } from './operations'
import { toPathParameters } from './parameters'
import type { Shape } from './schemas'
import { mapValues } from '../common/mapValues'

const REGIONS = {
  'Production Canada': 'https://api.tavro.example',
  'Production US': 'https://api-us.tavro.example',
  'Production US2': 'https://api-us2.tavro.example',
  'Production JP': 'https://api-jp.tavro.example',
  'Production EU': 'https://api-eu.tavro.example',
  'Production UAT': 'https://api-uat.tavro.example',
  'Staging Canada': 'https://api.staging.tavro.example',
  'Staging US': 'https://api-us.staging.tavro.example',
  'Local Development': 'http://localhost:3000',
}

type Region = keyof typeof REGIONS

/**
 * The cast is needed because `Object.keys` is typed as `string[]`; the order is that of `REGIONS`.
 */
export const allRegions = Object.keys(REGIONS) as Region[]
export const regionsWithoutUat = allRegions.filter((region) => region !== 'Production UAT')

const usualRegions: readonly Region[] = [
  'Production Canada',
  'Production US',
  'Staging Canada',
  'Staging US',
  'Local Development',
]

/** Where a service answers in each region. */
export const serversAt = (path: string, regions = usualRegions) =>
  regions.map((region) => ({ url: REGIONS[region] + path, description: region }))

/** The platform's token, and the consent that a user gives to a partner's app. */
export const securitySchemes = {
  Authorization: { type: 'http', scheme: 'bearer', bearerFormat: 'JWT' },
  App_OAuth: {
    type: 'oauth2',
    flows: {
      authorizationCode: {
        authorizationUrl: 'https://admin.tavro.example/app/authorize',
        tokenUrl: `${REGIONS['Production Canada']}/v1/app/oauth/token`,
        scopes: {},
      },
    },
  },
} satisfies Record<string, SecurityScheme>

/** What takes a while to build comes as a function, which is called when someone reads it. */
type Later<Value> = Value | (() => Value)

type Description = Omit<ApiDocument, 'openapi' | 'servers' | 'paths' | 'components'> & {
  openapi?: string
  servers?: ApiDocument['servers']
  /** In the order of the document's paths. */
  operations: Later<readonly DescribedOperation[]>
  schemas: Later<Components['schemas']>
  requestBodies?: Readonly<Record<string, Shape | Sent>>
  responses?: Readonly<Record<string, Shape | Sent>>
} & Pick<Components, 'parameters' | 'securitySchemes'>

export function describeService({
  openapi = '3.0.3',
  info,
  servers = serversAt('/v1'),
  operations,
  schemas,
  parameters,
  requestBodies,
  responses,
  securitySchemes,
  tags,
}: Description): ApiDocument {
  const getPaths = once(() => toPaths(typeof operations === 'function' ? operations() : operations))
  const getSchemas = once(() => (typeof schemas === 'function' ? schemas() : schemas))
  return {
    openapi,
    info,
    servers,
    // Copying the document with a spread or serialising it reads this getter and so triggers the
    // build.
    get paths() {
      return getPaths()
    },
    components: {
      get schemas() {
        return getSchemas()
      },
      ...(parameters && { parameters }),
      ...(requestBodies && { requestBodies: mapValues(requestBodies, toRequestBody) }),
      ...(responses && { responses: mapValues(responses, toAnswer) }),
      ...(securitySchemes && { securitySchemes }),
    },
    ...(tags && { tags }),
  }
}

function once<Value extends object>(make: () => Value): () => Value {
  let made: Value | undefined
  // `Value` extends `object`, so a finished result is never null or undefined and `make` is not
  // called again. If `make` throws, nothing is kept and the next read retries.
  return () => (made ??= make())
}

function toPaths(operations: readonly DescribedOperation[]) {
  const paths: Record<string, PathItem> = {}
  for (const { path, method, operation } of operations) {
    // The right side runs only for the first operation of a path. The GET, PATCH and DELETE of
    // `/reportTemplates/{id}` thus cause one `describePath` call that sees all three, and each
    // then sets its own method.
    paths[path] ??= describePath(
      path,
      operations.filter((each) => each.path === path),
    )
    paths[path][method] = operation
  }
  return paths
}

/** The parts of a path are told once for all of its operations. */
function describePath(path: string, operations: readonly DescribedOperation[]): PathItem {
  // Fields from all operations of the path are merged; when two describe the same field, the later
  // one wins.
  const known = operations.flatMap(({ pathFields }) => pathFields ?? [])
  const parameters = known.length > 0 ? toPathParameters(path, Object.assign({}, ...known)) : []
  return parameters.length > 0 ? { parameters } : {}
}
