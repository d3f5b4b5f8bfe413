/*
 * Reports a missing resource as an error with status 404 and keeps the resource on the error for
 * callers to read.
 */
import { Case } from '@quillon/schema/case'

import { ApiError } from './ApiError'
import type { MessageInput } from './LocalizableError'
import type { ErrorMetadata } from './MetadataError'
import type { NotFoundResource } from './NotFoundResource'

type NotFoundOptions = {
  metadata?: ErrorMetadata
  localizeOptions?: unknown
  serializeMetadata?: boolean
}

export class NotFoundError extends ApiError {
  name = 'NotFoundError'

  /**
   * The default message reads `resource`, so that parameter must stay ahead of it.
   */
  constructor(
    readonly resource: NotFoundResource,
    { metadata, localizeOptions, serializeMetadata }: NotFoundOptions = {},
    message: MessageInput = `${Case.uppercaseFirst(resource)} was not found`,
  ) {
    super(404, message, metadata, localizeOptions, serializeMetadata)
  }
}
