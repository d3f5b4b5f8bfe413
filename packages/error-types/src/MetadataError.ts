export type ErrorMetadata = Record<string, unknown>

/**
 * The root of the system's own errors. Every class sets `name` to a literal text, because callers
 * compare names and the minifier renames classes.
 */
export class MetadataError extends Error {
  name = 'MetadataError'

  constructor(
    message: string,
    public metadata?: ErrorMetadata,
  ) {
    super(message)
  }
}

/** An argument lies outside its domain. */
export class BadArgumentsError extends MetadataError {
  name = 'BadArgumentsError'
}
