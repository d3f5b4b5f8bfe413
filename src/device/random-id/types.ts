/** A new version-4 UUID from a cryptographic source. */
export type RandomId = () => string
