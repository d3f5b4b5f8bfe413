import { keyValueStore } from '../key-value-store'
import type { SecureStore } from './types'

const inPage = (key: string) => `browser-build-only.${key}`

/**
 * A browser has no store for secrets. The browser build serves trying and testing the app, so there
 * they lie beside the other records, under keys of their own.
 */
export const secureStore: SecureStore = {
  read: (key) => keyValueStore.read(inPage(key)),
  write: (key, text) => keyValueStore.write(inPage(key), text),
  remove: (key) => keyValueStore.remove(inPage(key)),
  watch: (key, onChange) => keyValueStore.watch?.(inPage(key), onChange),
}
