export { HttpAgentBuilder, type HttpAgent, type HttpAgentOptions } from './HttpAgent'
export {
  isHttpClientError,
  isHttpErrorInRange,
  isNetworkError,
  type HttpClientError,
} from './HttpClientError'

export { GenericResource } from './GenericResource'
export { AllPageFetcher } from './AllPageFetcher'
export { pathTo } from './pathTo'
export * from './listing'
