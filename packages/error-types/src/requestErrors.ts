/*
 * Covers requests that are malformed, conflicting, not eligible or too frequent. Each class picks
 * a status, 400 unless it declares 409 or 429, and forwards its arguments to ApiError. The classes
 * differ in how much they let the caller decide, so the order and number of arguments must be
 * checked for each one.
 */
import { ApiError, type ApiErrorArguments } from './ApiError'
import { byLocale, type LocaleMessage, type MessageInput } from './LocalizableError'
import type { ErrorMetadata } from './MetadataError'

/* What the caller asked for can't be done, or not by this caller. */

export class ValidationError extends ApiError {
  name = 'ValidationError'

  constructor(...rest: ApiErrorArguments) {
    // Passes everything after the status straight through: message, metadata, localize options and
    // serializeMetadata, in that order.
    super(400, ...rest)
  }
}

export class BadRequestError extends ApiError {
  name = 'BadRequestError'

  constructor(...rest: ApiErrorArguments) {
    super(400, ...rest)
  }
}

export class ConditionalEligibilityError extends ApiError {
  name = 'ConditionalEligibilityError'

  constructor(...rest: ApiErrorArguments) {
    super(400, ...rest)
  }
}

export class ConflictingRequestsError extends ApiError {
  name = 'ConflictingRequestsError'

  constructor(message: LocaleMessage, metadata?: ErrorMetadata) {
    // Serialization of the metadata is fixed to true here, and the constructor offers no way to
    // turn it off.
    super(400, byLocale(message), metadata, undefined, true)
  }
}

export class ConflictError extends ApiError {
  static readonly status = 409
  name = 'ConflictError'

  constructor(
    message: LocaleMessage = () =>
      'The requested action conflicts with the state of data on the server',
    metadata?: ErrorMetadata,
    serializeMetadata?: boolean,
  ) {
    // The default message is a function as well, since byLocale expects one; it ignores the locale
    // and gives the same English text for all.
    super(ConflictError.status, byLocale(message), metadata, undefined, serializeMetadata)
  }
}

export class IntegrationError extends ApiError {
  name = 'IntegrationError'

  constructor(message: MessageInput, metadata?: ErrorMetadata, serializeMetadata?: boolean) {
    super(400, message, metadata, undefined, serializeMetadata)
  }
}

export class RateLimitError extends ApiError {
  static readonly status = 429
  name = 'RateLimitError'

  constructor(
    message?: MessageInput | null,
    metadata?: ErrorMetadata,
    localizeOptions?: unknown,
    serializeMetadata?: boolean,
  ) {
    // `??` replaces null as well as undefined, which a default parameter would not do. An empty
    // string is kept as the message.
    super(
      RateLimitError.status,
      message ?? 'Too many requests',
      metadata,
      localizeOptions,
      serializeMetadata,
    )
  }
}
