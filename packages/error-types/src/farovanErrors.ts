/*
 * Describes failures of rides on outside fleets as a small hierarchy below ApiError. FarovanError
 * swaps two arguments into ApiError's order and turns metadata serialization on by default. The
 * subclasses fix a status and pass their arguments through it, and none of them passes
 * serializeMetadata, so for them it stays true. FarovanRateLimitError sits one level deeper, which
 * makes a handler for FarovanImplementationError catch it too.
 */
import { ApiError } from './ApiError'
import { byLocale, type LocaleMessage, type MessageInput } from './LocalizableError'
import type { ErrorMetadata } from './MetadataError'

/* Failures of rides booked on linked outside fleets. */

export class FarovanError extends ApiError {
  name = 'FarovanError'

  /** Unlike in the other classes, the options come before the metadata. */
  constructor(
    status: number,
    message: MessageInput,
    localizeOptions?: unknown,
    metadata?: ErrorMetadata,
    serializeMetadata = true,
  ) {
    // Options and metadata change places here. Both accept loose types, so a mix-up in a subclass
    // may well get past the compiler.
    super(status, message, metadata, localizeOptions, serializeMetadata)
  }
}

export class FarovanNoEstimateError extends FarovanError {
  static readonly status = 400
  name = 'FarovanNoEstimateError'

  constructor(message: LocaleMessage, metadata?: ErrorMetadata) {
    // The undefined fills the slot of the localize options; without it the metadata would be taken
    // for them.
    super(FarovanNoEstimateError.status, byLocale(message), undefined, metadata)
  }
}

export class FarovanNoRequestError extends FarovanError {
  static readonly status = 400
  name = 'FarovanNoRequestError'

  constructor(message: MessageInput, metadata?: ErrorMetadata, localizeOptions?: unknown) {
    // This constructor takes metadata before options, while FarovanError wants them the other way
    // round, hence the crossed order.
    super(FarovanNoRequestError.status, message, localizeOptions, metadata)
  }
}

export class FarovanProviderError extends FarovanError {
  static readonly status = 424
  name = 'FarovanProviderError'

  constructor(message: MessageInput, metadata?: ErrorMetadata) {
    super(FarovanProviderError.status, message, undefined, metadata)
  }
}

export class FarovanImplementationError extends FarovanError {
  /**
   * Typed as number on purpose of inheritance: a bare readonly 500 would get the literal type 500,
   * and the subclass's 429 would then not compile.
   */
  static readonly status: number = 500
  name = 'FarovanImplementationError'

  constructor(
    message: MessageInput,
    metadata?: ErrorMetadata,
    status = FarovanImplementationError.status,
  ) {
    // With no third argument the status is 500; a caller may pass another, so new
    // FarovanImplementationError('full', {}, 502) reports 502.
    super(status, message, undefined, metadata)
  }
}

export class FarovanRateLimitError extends FarovanImplementationError {
  static readonly status = 429
  name = 'FarovanRateLimitError'

  constructor(message: LocaleMessage, metadata?: ErrorMetadata) {
    super(byLocale(message), metadata, FarovanRateLimitError.status)
  }
}

export class FarovanNotFoundError extends FarovanError {
  static readonly status = 404
  name = 'FarovanNotFoundError'

  constructor(message: LocaleMessage, metadata?: ErrorMetadata) {
    super(FarovanNotFoundError.status, byLocale(message), undefined, metadata)
  }
}

export class FarovanLimitViolationError extends FarovanError {
  static readonly status = 400
  name = 'FarovanLimitViolationError'

  constructor(message: LocaleMessage, metadata?: ErrorMetadata) {
    super(FarovanLimitViolationError.status, byLocale(message), undefined, metadata)
  }
}
