import { isAxiosError, type AxiosError } from 'axios'

/** What a failed call may tell the crash-report service: no headers, bodies, queries or codes. */
class ReportedHttpError extends Error {
  constructor({ name, message, stack, response, config }: AxiosError) {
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
  isAxiosError(error) ? new ReportedHttpError(error) : error
