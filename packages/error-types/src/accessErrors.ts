/*
 * Turns callers away over who they are or what they may do, with one ApiError subclass per reason.
 * Each constructor fixes the HTTP status and hands message and metadata on to ApiError. Several
 * classes share 401, 403 or 400, so the status alone does not tell them apart; the `name` does.
 */
import { ApiError, type ApiErrorArguments } from './ApiError'
import { byLocale, type LocaleMessage, type MessageInput } from './LocalizableError'
import type { ErrorMetadata } from './MetadataError'

/* Who calls is unknown, not allowed, or not said clearly enough. */

export class UnauthorizedError extends ApiError {
  static readonly status = 401
  /**
   * Field initialisers run once super() has returned, so this literal replaces whatever name a
   * base constructor set. errorNameIs compares against it.
   */
  name = 'UnauthorizedError'

  constructor(...rest: ApiErrorArguments) {
    super(UnauthorizedError.status, ...rest)
  }
}

export class InvalidTokenError extends ApiError {
  name = 'InvalidTokenError'

  constructor(...rest: ApiErrorArguments) {
    super(401, ...rest)
  }
}

export class ForbiddenError extends ApiError {
  name = 'ForbiddenError'

  constructor(
    message: MessageInput = 'Forbidden',
    metadata?: ErrorMetadata,
    serializeMetadata?: boolean,
  ) {
    // The default steps in for undefined only, so an empty string stays an empty message. The
    // fourth argument is the slot of the localize options, which this class does not offer.
    super(403, message, metadata, undefined, serializeMetadata)
  }
}

export class UserBannedError extends ApiError {
  name = 'UserBannedError'

  constructor(
    message: LocaleMessage = () => 'User Banned',
    metadata?: ErrorMetadata,
    serializeMetadata?: boolean,
  ) {
    // byLocale adapts a function of the locale alone; an unadapted message function receives the
    // localize options first and the locale second.
    super(403, byLocale(message), metadata, undefined, serializeMetadata)
  }
}

export class ArchivedUserError extends ApiError {
  name = 'ArchivedUserError'

  constructor(message: MessageInput) {
    super(400, message)
  }
}

export class MissingUserError extends ApiError {
  name = 'MissingUserError'

  constructor(metadata?: ErrorMetadata, serializeMetadata?: boolean) {
    const message = 'This API call can only be called by a user'
    super(400, message, metadata, undefined, serializeMetadata)
  }
}

export class MissingOrganizationError extends ApiError {
  name = 'MissingOrganizationError'

  constructor(metadata?: ErrorMetadata, serializeMetadata?: boolean) {
    const message = 'This API call requires scoping it down to a specific organization'
    super(400, message, metadata, undefined, serializeMetadata)
  }
}
