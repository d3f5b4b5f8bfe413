export { HttpAgentBuilder, type HttpAgent, type HttpAgentOptions } from './HttpAgent'
export {
  isHttpClientError,
  isHttpErrorInRange,
  isNetworkError,
  type HttpClientError,
} from './HttpClientError'

export { GenericResource } from './GenericResource'
export { AllPageFetcher } from './AllPageFetcher'
export { encodeSegment, pathTo } from './pathTo'
export { ParamSerialization } from './ParamSerialization'
export { parameterizeRoute } from './parameterizeRoute'
export { OrderDirection } from './OrderDirection'
export * from './listing'
export * from './limits'

export * from './files'
export * from './scannedDocuments'

export { TypedRestClientBuilder } from './typed-rest/TypedRestClientBuilder'
export { buildContractClient } from './typed-rest/buildContractClient'
export type { Contract, ContractClient, ContractRoute } from './typed-rest/contract'
export * from './typed-rest/schemas'

export * from './context/CrossServiceContext'
export { CrossServiceContextBuilder } from './context/CrossServiceContextBuilder'
export { CrossServiceContextPropagator } from './context/CrossServiceContextPropagator'
export { ContextPropagator } from './context/ContextPropagator'
export * from './context/serverContexts'
