/*
 * Builds a typed client for the rider app's back end from an `HttpAgent`. The type and the value
 * share a name, and both derive from `contract`, so a route added there appears in both.
 */
import type { HttpAgent } from '@quillon/http-client-utils/HttpAgent'
import { buildContractClient } from '@quillon/http-client-utils/typed-rest/buildContractClient'
import type { ContractClient } from '@quillon/http-client-utils/typed-rest/contract'
import { TypedRestClientBuilder } from '@quillon/http-client-utils/typed-rest/TypedRestClientBuilder'

import { contract } from './contract'

/** `client.reports.trips.list({ query: { from, to } })` gives the answer's status, body and headers. */
export type RiderAppClient = ContractClient<typeof contract>

export const RiderAppClient = {
  build: (agent: HttpAgent): RiderAppClient =>
    buildContractClient(contract, TypedRestClientBuilder.buildClientArgs(agent)),
}
