type HttpFailure = Error & {
  isHttpClientError: true
  response?: { status?: number }
  config?: { method?: string; url?: string }
}

const isHttpFailure = (error: unknown): error is HttpFailure =>
  typeof error === 'object' &&
  error !== null &&
  ('isHttpClientError' in error || 'isAxiosError' in error)

/** What a failed call may tell the crash-report service: no headers, bodies, queries or codes. */
export class ReportedHttpError extends Error {
  constructor({ name, message, stack, response, config }: HttpFailure) {
    super(message)
    this.name = name
    this.stack = stack
    this.status = response?.status
    this.method = config?.method?.toUpperCase()
    this.path = config?.url?.split('?')[0]
  }

  readonly status?: number
  readonly method?: string
  readonly path?: string
}

export const sanitizeError = (error: unknown) =>
  isHttpFailure(error) ? new ReportedHttpError(error) : error
