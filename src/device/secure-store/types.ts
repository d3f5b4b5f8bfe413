import type { KeyValueStore } from '../key-value-store/types'

/**
 * Keeps small secrets, one to a key. Keys may hold letters, digits, ".", "-" and "_". Every call may
 * fail: a phone can lose the key that its secrets are locked with.
 */
export type SecureStore = KeyValueStore
