/*
 * Compares one exchange with the descriptions of the services and returns a line for each
 * deviation. The services are asked in turn, and the first that knows the exchange decides. If
 * none does, the answer's rows are checked against the record that its path stands for. Known
 * differences are dropped from either result.
 */
import { GtfsSpec } from '@quillon/gtfs-client/GtfsSpec'
import { OrviaSpec } from '@quillon/orvia-client/OrviaSpec'
import { RiderAppSpec } from '@quillon/rider-app-client/RiderAppSpec'
import {
  CustomSchemaSpec,
  GlobalProxySpec,
  IdentitySpec,
  MultimodalSpec,
  OpenSpec,
  PlacesSpec,
} from '@quillon/service-descriptions'
import { buildConformanceCheck, type Exchange } from '@quillon/service-descriptions/conformance'

import { isKnownDifference } from './knownDifferences'
import { recordOf } from './records'

/**
 * Kept by name as well as in the list, because `checkRecords` needs its record descriptions.
 */
const platform = buildConformanceCheck(OpenSpec)
const services = [
  platform,
  ...[
    CustomSchemaSpec,
    GlobalProxySpec,
    GtfsSpec,
    IdentitySpec,
    MultimodalSpec,
    OrviaSpec,
    PlacesSpec,
    RiderAppSpec,
  ].map(buildConformanceCheck),
]

/** What an exchange does otherwise than the services' descriptions say, a line for each field. */
export function checkExchange(exchange: Exchange): string[] {
  const lines = firstOf(services, (service) => service.checkExchange(exchange))
  return (lines ?? checkRecords(exchange)).filter((line) => !isKnownDifference(line))
}

function firstOf<Item, Result>(items: readonly Item[], find: (item: Item) => Result | undefined) {
  for (const item of items) {
    const found = find(item)
    // An empty list is a result too: it means that a service knows the exchange and finds nothing
    // wrong, so the search must end there.
    if (found !== undefined) return found
  }
  return undefined
}

/** Addresses that no document describes still answer with records that one does. */
function checkRecords({ method, address, status, answer }: Exchange): string[] {
  const { pathname } = new URL(address)
  // Failed calls answer with errors, not records, so only a status below 300 is looked up.
  const record = status < 300 && recordOf(pathname)
  if (!record || answer === undefined) return []
  const rows = isPage(answer) ? answer.data : [answer]
  const lines = rows.flatMap((row) => platform.checkRecord(record, row))
  // Twenty rows with the same unknown field give one line, not twenty.
  return [...new Set(lines)].map((line) => `${method} ${pathname} answer: ${line}`)
}

const isPage = (answer: unknown): answer is { data: unknown[] } =>
  typeof answer === 'object' && answer !== null && 'data' in answer && Array.isArray(answer.data)
