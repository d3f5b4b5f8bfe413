/*
 * Represents failures on the system's side, with statuses from 500 to 504. InternalServerError
 * puts a prefix before plain strings, and its subclasses inherit that, most of them without a
 * constructor of their own. Other classes extend ApiError directly and show their text without
 * this prefix. NoResponseError stands apart: it extends MetadataError and passes no status, as
 * there was no answer to take one from.
 */
import { ApiError } from './ApiError'
import { byLocale, type LocaleMessage, type MessageInput } from './LocalizableError'
import { MetadataError, type ErrorMetadata } from './MetadataError'

/* The caller did nothing wrong: the system failed, is busy or can't do it yet. */

export class InternalServerError extends ApiError {
  name = 'InternalServerError'

  constructor(message: MessageInput, metadata?: ErrorMetadata, serializeMetadata?: boolean) {
    // Only a string can be prefixed; a function is rendered later and goes through untouched. 'no
    // slot' becomes 'Internal Server Error: no slot', while () => 'no slot' stays 'no slot'. A
    // missing message also goes through unchanged, so the base class can still refuse it instead
    // of receiving the text 'undefined'.
    const prefixed = typeof message === 'string' ? `Internal Server Error: ${message}` : message
    super(500, prefixed, metadata, undefined, serializeMetadata)
  }
}

/** A state that must not occur. */
export class UnexpectedError extends InternalServerError {
  name = 'UnexpectedError'
}

export class ModelVersionError extends InternalServerError {
  name = 'ModelVersionError'
}

export class InvariantViolationError extends InternalServerError {
  name = 'InvariantViolationError'
}

export class DataCorruptionError extends InternalServerError {
  name = 'DataCorruptionError'
}

export class ServerTimeoutError extends InternalServerError {
  name = 'ServerTimeoutError'

  constructor(metadata?: ErrorMetadata, serializeMetadata?: boolean) {
    const message = 'Sorry, our server seems busy right now! Please try again in a moment.'
    // Goes through InternalServerError, so the status is 500 and the text gets the prefix, unlike
    // GatewayTimeoutError with its 504.
    super(message, metadata, serializeMetadata)
  }
}

export class BadResponseError extends ApiError {
  name = 'BadResponseError'

  constructor(metadata?: ErrorMetadata, serializeMetadata?: boolean) {
    const message = 'There is a problem validating the response'
    // Extends ApiError directly, so clients see this sentence without 'Internal Server Error: ' in
    // front.
    super(500, message, metadata, undefined, serializeMetadata)
  }
}

export class DataConsistencyError extends ApiError {
  name = 'DataConsistencyError'

  constructor(message: LocaleMessage, metadata?: ErrorMetadata, serializeMetadata?: boolean) {
    super(500, byLocale(message), metadata, undefined, serializeMetadata)
  }
}

export class NotImplementedError extends ApiError {
  name = 'NotImplementedError'

  constructor(detail?: string, metadata?: ErrorMetadata, serializeMetadata?: boolean) {
    // 'maps' gives 'Not Implemented Error: maps'; with no detail the bare phrase remains.
    const message = withDetail('Not Implemented Error', detail)
    super(501, message, metadata, undefined, serializeMetadata)
  }
}

export class TemporarilyUnavailableError extends ApiError {
  name = 'TemporarilyUnavailableError'

  constructor(detail?: string, metadata?: ErrorMetadata) {
    // Leaves out serializeMetadata, so ApiError's own default decides.
    super(503, withDetail('Temporarily unavailable', detail), metadata)
  }
}

export class GatewayTimeoutError extends ApiError {
  static readonly status = 504
  name = 'GatewayTimeoutError'

  constructor(message: MessageInput) {
    super(GatewayTimeoutError.status, message)
  }
}

/** A call got no answer at all; made from the failure of that call. */
export class NoResponseError extends MetadataError {
  name = 'NoResponseError'

  constructor(cause: Error) {
    // String(cause) keeps the kind of failure next to its text: a TypeError with the message
    // 'offline' is stored as 'TypeError: offline'. The stack and the error object itself are not
    // passed on.
    super(cause.message, { cause: String(cause) })
  }
}

function withDetail(text: string, detail?: string): string {
  // An empty detail counts as none, which avoids a dangling colon. As a function declaration it is
  // hoisted, so the classes above can call it.
  return detail ? `${text}: ${detail}` : text
}
