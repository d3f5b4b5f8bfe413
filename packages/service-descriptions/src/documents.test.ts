/*
 * Holds the service descriptions to the OpenAPI 3.0 schema and to rules that schema cannot tell:
 * references lead somewhere, operation ids do not repeat, and path parameters match their path.
 * The documents come from the exports of `./index` and from four client packages, and small
 * helpers draw operations, path parts and references out of them. The later tests pin exact
 * counts, so that an operation or schema lost or added shows as a changed number. One compiled
 * validator serves the cases in turn.
 */
import openApiSchema from '@seriousme/openapi-schema-validator/schemas/v3.0/schema.json'
import Ajv from 'ajv-draft-04'
import addFormats from 'ajv-formats'

import { GeographySpec } from '@quillon/geography-client/GeographySpec'
import { GtfsSpec } from '@quillon/gtfs-client/GtfsSpec'
import { OrviaSpec } from '@quillon/orvia-client/OrviaSpec'
import { RiderAppSpec } from '@quillon/rider-app-client/RiderAppSpec'

import type { ApiDocument, Operation, Parameter, PathItem, Reference } from './builders/openapi'
import { toPathParameters } from './builders/parameters'
import { str } from './builders/schemas'
import * as documents from './index'
import { referredTo } from './platform/schemas/referredTo'

/** These stand beside the clients of their services. */
const clientsDocuments = { GeographySpec, GtfsSpec, OrviaSpec, RiderAppSpec }

/**
 * The OpenAPI 3.0 schema is written in draft 4 of JSON Schema, which Ajv's default class does not
 * read. Strict mode would throw on keywords or formats that Ajv does not know.
 */
const ajv = addFormats(new Ajv({ strict: false }))
const isOpenApi = ajv.compile(openApiSchema)

/**
 * Takes the shared `parameters` out first, since whatever else stands in a path item is counted as
 * an operation.
 */
const operationsOf = ({ parameters, ...operations }: PathItem): Operation[] =>
  Object.values(operations)

const allOperations = ({ paths }: ApiDocument) => Object.values(paths).flatMap(operationsOf)

/**
 * A required path parameter named `code` becomes `{code}`; others yield an empty list, which
 * `flatMap` drops. References are not followed, so a path part told only by reference counts as
 * untold.
 */
const partsOfPath = (parameters: readonly (Parameter | Reference)[]) =>
  parameters.flatMap((each) =>
    '$ref' in each || each.in !== 'path' || !each.required ? [] : `{${each.name}}`,
  )

/**
 * Relies on the compact output of `JSON.stringify`, with no space after the colon:
 * `"$ref":"#/components/schemas/Point"` gives `components/schemas/Point`.
 */
const referencesIn = (text: string) =>
  [...text.matchAll(/"\$ref":"#\/([^"]+)"/g)].map(([, place]) => place!)

/**
 * Walks down one key at a time; a missing step gives undefined for the rest of the way instead of
 * throwing.
 */
const find = (document: unknown, place: string) =>
  place
    .split('/')
    .reduce<unknown>(
      (value, key) => (value as Record<string, unknown> | undefined)?.[key],
      document,
    )

test.each(Object.entries({ ...documents, ...clientsDocuments }))(
  '%s is a sound OpenAPI document',
  (_name, document) => {
    isOpenApi(document)
    // Each call overwrites `errors`, so it is read straight after. Comparing it with null, not the
    // returned boolean, puts the error itself into the test's message.
    expect(isOpenApi.errors).toBeNull()

    const references = new Set(referencesIn(JSON.stringify(document)))
    expect([...references].filter((place) => !find(document, place))).toEqual([])

    const ids = allOperations(document).map(({ operationId }) => operationId)
    // Keeps an id that has stood earlier in the list: of `a, b, a` the last `a` remains. Two
    // operations without an id count as a repetition too.
    expect(ids.filter((id, index) => ids.indexOf(id) < index)).toEqual([])

    for (const [path, item] of Object.entries(document.paths)) {
      for (const { parameters = [] } of operationsOf(item)) {
        // Order matters: the path item's parameters come before the operation's own, and together
        // they must follow the order of the parts in the path.
        const told = partsOfPath([...(item.parameters ?? []), ...parameters])
        // The path stands on both sides only so that a failure names it. `match` gives null for a
        // path without parts, hence the empty list.
        expect([path, told]).toEqual([path, path.match(/{\w+}/g) ?? []])
      }
    }
  },
)

test('a part of a path is described by its name, with or without a star, and by no other', () => {
  const path = '/simulations/{code}'
  const code = { name: 'code', in: 'path', required: true, schema: { type: 'string' } }
  expect(toPathParameters(path, { 'code*': str() })).toEqual([code])
  expect(toPathParameters(path, { code: str() })).toEqual([code])
  // `cod` is only the beginning of `code`, so this also shows that names are compared whole.
  expect(() => toPathParameters(path, { cod: str() })).toThrow('no part "cod"')
})

/**
 * Undefined counts as 0 through the default; a module counts by its exports.
 */
const count = (values: object = {}) => Object.keys(values).length

// `as const` keeps the names literal, so that each can index `clientsDocuments`. The numbers are
// exact and have to change along with the documents.
test.each([
  ['GeographySpec', { paths: 11, operations: 23, internal: 0, schemas: 11 }],
  ['GtfsSpec', { paths: 32, operations: 43, internal: 29, schemas: 54 }],
  ['OrviaSpec', { paths: 63, operations: 96, internal: 37, schemas: 88 }],
  ['RiderAppSpec', { paths: 3, operations: 3, internal: 3, schemas: 0 }],
] as const)('%s tells all of its service', (name, counts) => {
  const document = clientsDocuments[name]
  const operations = allOperations(document)
  expect({
    paths: count(document.paths),
    operations: operations.length,
    internal: operations.filter((operation) => operation['x-internal']).length,
    schemas: count(document.components.schemas),
  }).toEqual(counts)
})

test('nothing of the platform has been left out', () => {
  const { OpenSpec, AnalyticsSpec } = documents
  const { Currency } = OpenSpec.components.schemas
  const { RidershipExport } = AnalyticsSpec.components.schemas

  // Compared as one object, so that a single run shows every number that differs. `openToAnyone`
  // counts operations whose `security` is absent; an empty list there would not count.
  expect({
    documents: count(documents),
    paths: count(OpenSpec.paths),
    operations: allOperations(OpenSpec).length,
    openToAnyone: allOperations(OpenSpec).filter(({ security }) => !security).length,
    schemas: count(OpenSpec.components.schemas) - count(referredTo()),
    tags: OpenSpec.tags?.length,
    currencies: Currency?.enum?.length,
    analyticsOperations: allOperations(AnalyticsSpec).length,
    analyticsSchemas: count(AnalyticsSpec.components.schemas),
    ridershipFields: count(RidershipExport?.properties),
    requiredRidershipFields: RidershipExport?.required?.length,
  }).toEqual({
    documents: 26,
    paths: 160,
    operations: 232,
    openToAnyone: 11,
    schemas: 354,
    tags: 69,
    currencies: 163,
    analyticsOperations: 21,
    analyticsSchemas: 19,
    ridershipFields: 149,
    requiredRidershipFields: 134,
  })
})
