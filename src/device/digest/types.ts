/** The SHA-256 of a text: tells whether a secret is the same without keeping it. */
export type Digest = (text: string) => Promise<string>
