export { MetadataError, BadArgumentsError, type ErrorMetadata } from './MetadataError'
export {
  DEFAULT_COUNTRY,
  DEFAULT_LOCALE,
  LocalizableError,
  type LocaleMessage,
  type MessageInput,
  type RenderMessage,
} from './LocalizableError'
export { ApiError, UnmappedApiError } from './ApiError'

export { ErrorName } from './ErrorName'
export { errorNameIs } from './errorNameIs'

export { NotFoundError } from './NotFoundError'
export { NotFoundResource } from './NotFoundResource'
export * from './accessErrors'
export * from './requestErrors'
export * from './serviceErrors'
export * from './paymentErrors'
export * from './serverErrors'

export { FailureSource } from './FailureSource'
export * from './farovanErrors'
