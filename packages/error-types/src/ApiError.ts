import { LocalizableError, type MessageInput } from './LocalizableError'
import type { ErrorMetadata } from './MetadataError'

/**
 * The base of the platform's errors: each has the HTTP status that a server answers with.
 * `serializeMetadata` tells that server whether the metadata goes into the error body.
 */
export class ApiError extends LocalizableError {
  name = 'ApiError'

  constructor(
    readonly status: number,
    message: MessageInput,
    metadata?: ErrorMetadata,
    localizeOptions?: unknown,
    readonly serializeMetadata?: boolean,
  ) {
    super(message, metadata, localizeOptions)
  }
}

/** What `ApiError` takes after the status, for the classes that fix only that. */
export type ApiErrorArguments = [
  message: MessageInput,
  metadata?: ErrorMetadata,
  localizeOptions?: unknown,
  serializeMetadata?: boolean,
]

/** An error of the platform that has no class of its own. */
export class UnmappedApiError extends ApiError {
  name = 'UnmappedApiError'
}
