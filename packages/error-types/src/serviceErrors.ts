/*
 * Carries refusals by the transit service itself, all with status 400, so clients must tell them
 * apart by name. Some classes take a function of the locale, others any message form, and
 * OrganizationUnavailableError has a fixed text. Except in TimeRuleConstraintError, metadata goes
 * through the ApiError constructor where it is accepted at all.
 */
import { ApiError } from './ApiError'
import { byLocale, type LocaleMessage, type MessageInput } from './LocalizableError'
import type { ErrorMetadata } from './MetadataError'

/* The transit service itself refuses: closed, out of hours, or a driver's duty can't take it. */

export class ServiceUnavailableError extends ApiError {
  name = 'ServiceUnavailableError'

  constructor(message: LocaleMessage, metadata?: ErrorMetadata, serializeMetadata?: boolean) {
    // Status 400 despite the name: code that looks for 503 will not find this error.
    super(400, byLocale(message), metadata, undefined, serializeMetadata)
  }
}

export class RequestNotInServiceHoursError extends ApiError {
  name = 'RequestNotInServiceHoursError'

  constructor(message: LocaleMessage, metadata?: ErrorMetadata, serializeMetadata?: boolean) {
    super(400, byLocale(message), metadata, undefined, serializeMetadata)
  }
}

export class OrganizationUnavailableError extends ApiError {
  name = 'OrganizationUnavailableError'

  constructor(metadata?: ErrorMetadata) {
    super(400, 'Organization is not available at the moment', metadata)
  }
}

export class TimeRuleConstraintError extends ApiError {
  name = 'TimeRuleConstraintError'

  constructor(message: MessageInput, metadata?: ErrorMetadata) {
    super(400, message)
    // Set after super(), so it overwrites what the base class prepared. The argument is kept as
    // given, and when it is left out the field becomes undefined, where BadRequestError would have
    // {}. Readers must allow for that.
    this.metadata = metadata
  }
}

export class InfeasibleInputDutyError extends ApiError {
  name = 'InfeasibleInputDutyError'

  constructor(message: MessageInput) {
    // Takes no metadata, so everything the client should know has to be in the message.
    super(400, message)
  }
}

export class IllegalDutyModificationError extends ApiError {
  name = 'IllegalDutyModificationError'

  constructor(message: MessageInput) {
    super(400, message)
  }
}
