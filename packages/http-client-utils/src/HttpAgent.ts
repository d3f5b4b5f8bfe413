import axios, { type AxiosInstance, type InternalAxiosRequestConfig } from 'axios'

import { MINUTE, TimeUnits, toMilliseconds } from '@quillon/time/units'

import { buildOutboundHttpHeaders } from './context/buildOutboundHttpHeaders'
import { unwrapFailure } from './HttpClientError'
import { nodeModule } from './nodeModule'
import { noteStart, tellTooSlow } from './timeLimit'

/**
 * The one way to a server: every resource of a client shares its agent. Its owner may add failure
 * hooks or replace the query encoder right after building; nothing changes afterwards.
 */
export type HttpAgent = AxiosInstance

export type HttpAgentOptions = {
  /** Scheme and host name, without a trailing "/". */
  host: string
  token?: string
  /** The language code that the server should answer in. */
  locale?: string
  headers?: Record<string, string>
  socketKeepAlive?: boolean
  timeoutSeconds?: number
  basePath?: string
}

export const HttpAgentBuilder = {
  build({
    host,
    token,
    locale,
    headers,
    socketKeepAlive = false,
    timeoutSeconds = 5 * MINUTE,
    basePath = '/v1',
  }: HttpAgentOptions): HttpAgent {
    const agent = axios.create({
      baseURL: `${host}${basePath}/`,
      headers: {
        ...headers,
        ...(token && { Authorization: `Bearer ${token}` }),
        ...(locale && { 'Accept-Language': locale }),
      },
      timeout: toMilliseconds(timeoutSeconds, TimeUnits.Seconds),
      ...HttpAgentBuilder.getAgents(socketKeepAlive),
    })
    agent.interceptors.request.use((request) => completeRequest(request, host))
    agent.interceptors.request.use(noteStart)
    agent.interceptors.response.use(undefined, tellTooSlow)
    agent.interceptors.response.use(undefined, unwrapFailure)
    return agent
  },

  /** Connection pools that outlive a request, on servers that ask for them. */
  getAgents(socketKeepAlive: boolean) {
    const http = socketKeepAlive && nodeModule('http')
    const https = socketKeepAlive && nodeModule('https')
    if (!http || !https) return {}
    return {
      httpAgent: new http.Agent({ keepAlive: true }),
      httpsAgent: new https.Agent({ keepAlive: true }),
    }
  },
}

function completeRequest(request: InternalAxiosRequestConfig, host: string) {
  for (const [name, value] of Object.entries(buildOutboundHttpHeaders())) {
    if (!request.headers.has(name)) request.headers.set(name, value)
  }
  // The token must never reach another host, whatever a path holds.
  request.allowAbsoluteUrls = isOnHost(request.url ?? '', host)
  return request
}

function isOnHost(url: string, host: string): boolean {
  return host !== '' && (url === host || ['/', '?'].some((mark) => url.startsWith(host + mark)))
}
