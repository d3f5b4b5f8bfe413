/** A new random id, from the platform's cryptographic source. */
export const uuid = (): string => globalThis.crypto.randomUUID()
