import * as ExpoSecureStore from 'expo-secure-store'

import type { SecureStore } from './types'

/** Push and location wake the app while the phone is locked, and it then needs its secrets. */
const options = { keychainAccessible: ExpoSecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }

export const secureStore: SecureStore = {
  read: (key) => ExpoSecureStore.getItemAsync(key, options),
  write: (key, text) => ExpoSecureStore.setItemAsync(key, text, options),
  remove: (key) => ExpoSecureStore.deleteItemAsync(key, options),
}
