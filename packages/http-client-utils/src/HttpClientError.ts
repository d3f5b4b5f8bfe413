import type { AxiosError } from 'axios'

import { ApiError } from '@quillon/error-types/ApiError'
import type { ErrorMetadata } from '@quillon/error-types/MetadataError'

/**
 * The failure of a server call. When the server answered, `name`, `message` and `metadata` are
 * those of its error body and `response` is the answer; callers branch on `name` or on the status.
 */
export type HttpClientError = AxiosError & {
  isHttpClientError: true
  metadata?: ErrorMetadata
}

export function isHttpClientError(error: unknown): error is HttpClientError {
  return (error as Partial<HttpClientError> | null | undefined)?.isHttpClientError === true
}

export function isHttpErrorInRange(error: unknown, range: { min: number; max: number }): boolean {
  const status = statusOf(error)
  return status !== undefined && range.min <= status && status <= range.max
}

function statusOf(error: unknown): number | undefined {
  const answered = isHttpClientError(error) ? error.response?.status : undefined
  // The browser reports status 0 for a request that never got an answer.
  return answered || (error instanceof ApiError ? error.status : undefined)
}

const SOCKET_FAILURES = ['connect ETIMEDOUT', 'connect ECONNREFUSED', 'socket hang up']

/** Whether a socket of a server runtime failed. */
export function isNetworkError(error: unknown): boolean {
  const message = (error as Partial<Error> | null | undefined)?.message
  return typeof message === 'string' && SOCKET_FAILURES.some((text) => message.includes(text))
}

/** Failure hook: gives the failure the words of the error body and passes it on. */
export function unwrapFailure(failure: HttpClientError): never {
  const body = failure.response?.data as Record<string, unknown> | null | undefined
  // A name or message of another kind would break the callers that search in it.
  if (typeof body?.message === 'string') failure.message = body.message
  if (typeof body?.name === 'string') failure.name = body.name
  if (body?.metadata) failure.metadata = body.metadata as ErrorMetadata
  failure.isHttpClientError = true
  failure.toJSON = () => summarize(failure)
  throw failure
}

/** What logs may hold: headers, query and bodies carry tokens, codes and addresses. */
function summarize({ name, message, metadata, code, response, config }: HttpClientError) {
  return {
    name,
    message,
    metadata,
    code,
    status: response?.status,
    method: config?.method,
    url: config?.url,
  }
}
