import { ApiError } from '@quillon/error-types/ApiError'
import { byLocale, type LocaleMessage } from '@quillon/error-types/LocalizableError'
import type { ErrorMetadata } from '@quillon/error-types/MetadataError'

/** No driver can take the trip. */
export class NoDriversAvailableError extends ApiError {
  name = 'NoDriversAvailableError'

  constructor(message: LocaleMessage, metadata?: ErrorMetadata, serializeMetadata?: boolean) {
    super(400, byLocale(message), metadata, undefined, serializeMetadata)
  }
}
