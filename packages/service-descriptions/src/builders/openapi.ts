/** The parts of OpenAPI 3.0 that the platform's descriptions use. */
export type Reference = { $ref: string }

export type Schema = {
  $ref?: string
  title?: string
  description?: string
  type?: 'string' | 'number' | 'integer' | 'boolean' | 'array' | 'object'
  format?: string
  nullable?: boolean
  deprecated?: boolean
  default?: unknown
  enum?: readonly unknown[]
  pattern?: string
  minLength?: number
  maxLength?: number
  minimum?: number
  maximum?: number
  items?: Schema
  minItems?: number
  maxItems?: number
  uniqueItems?: boolean
  properties?: Record<string, Schema>
  required?: readonly string[]
  additionalProperties?: boolean | Schema
  allOf?: readonly Schema[]
  anyOf?: readonly Schema[]
  oneOf?: readonly Schema[]
  'x-internal'?: boolean
}

export type Parameter = {
  name: string
  in: 'query' | 'path' | 'header'
  description?: string
  required?: boolean
  deprecated?: boolean
  allowEmptyValue?: boolean
  allowReserved?: boolean
  style?: 'form' | 'pipeDelimited' | 'deepObject'
  explode?: boolean
  schema: Schema
}

export type Content = Record<string, { schema: Schema }>

export type RequestBody = { description?: string; required?: boolean; content: Content }

export type Answer = { description: string; content?: Content }

export type SecurityRequirement = Record<string, readonly string[]>

export type Operation = {
  operationId: string
  summary?: string
  deprecated?: boolean
  tags?: readonly string[]
  parameters?: readonly (Parameter | Reference)[]
  requestBody?: RequestBody | Reference
  responses: Record<string, Answer | Reference>
  security?: readonly SecurityRequirement[]
  'x-internal'?: boolean
}

export type HttpMethod = 'get' | 'post' | 'put' | 'patch' | 'delete'

export type PathItem = { parameters?: readonly Parameter[] } & {
  [Method in HttpMethod]?: Operation
}

export type SecurityScheme =
  | { type: 'http'; scheme: string; bearerFormat: string }
  | { type: 'oauth2'; flows: Record<string, Record<string, unknown>> }

export type Components = {
  schemas: Record<string, Schema>
  parameters?: Record<string, Parameter>
  requestBodies?: Record<string, RequestBody | Reference>
  responses?: Record<string, Answer | Reference>
  securitySchemes?: Record<string, SecurityScheme>
}

export type ApiDocument = {
  openapi: string
  info: {
    version: string
    title: string
    description?: string
    contact?: { name: string; email: string }
  }
  servers: readonly { url: string; description: string }[]
  paths: Record<string, PathItem>
  components: Components
  tags?: readonly { name: string; description?: string }[]
}
