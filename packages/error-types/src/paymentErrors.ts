/*
 * Reports payment problems as ApiErrors with status 400. Two of the classes carry a fixed English
 * text and take only metadata settings, while PaymentMethodError takes a function that words the
 * message per locale.
 */
import { ApiError } from './ApiError'
import { byLocale, type LocaleMessage } from './LocalizableError'
import type { ErrorMetadata } from './MetadataError'

export class InsufficientChargeError extends ApiError {
  name = 'InsufficientChargeError'

  constructor(metadata?: ErrorMetadata, serializeMetadata?: boolean) {
    // Callers can't reword this; details of a particular charge have to go into the metadata.
    const message = 'Charge amount is not sufficient to cover the cost of the purchase'
    super(400, message, metadata, undefined, serializeMetadata)
  }
}

export class PaymentMethodError extends ApiError {
  name = 'PaymentMethodError'

  constructor(message: LocaleMessage, metadata?: ErrorMetadata, serializeMetadata?: boolean) {
    // The message is required and must be a function of the locale; byLocale fits it to the form
    // ApiError expects.
    super(400, byLocale(message), metadata, undefined, serializeMetadata)
  }
}

export class PaymentFlowError extends ApiError {
  name = 'PaymentFlowError'

  constructor(metadata?: ErrorMetadata, serializeMetadata?: boolean) {
    const message =
      'Chosen payment flow was not supported, attempt operation again with an alternative flow'
    super(400, message, metadata, undefined, serializeMetadata)
  }
}
