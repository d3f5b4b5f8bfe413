import { AxiosError, type InternalAxiosRequestConfig } from 'axios'

const starts = new WeakMap<InternalAxiosRequestConfig, number>()

export function noteStart(request: InternalAxiosRequestConfig) {
  starts.set(request, performance.now())
  return request
}

/** Android tells of a call that took all its time as if the connection had been lost. */
export function tellTooSlow(failure: AxiosError): never {
  const { config, code } = failure
  const start = config && starts.get(config)
  if (code === AxiosError.ERR_NETWORK && start !== undefined && config?.timeout) {
    if (performance.now() - start >= config.timeout) failure.code = AxiosError.ETIMEDOUT
  }
  throw failure
}
