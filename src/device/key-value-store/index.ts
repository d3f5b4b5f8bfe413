import AsyncStorage from '@react-native-async-storage/async-storage'

import type { KeyValueStore } from './types'

export const keyValueStore: KeyValueStore = {
  read: (key) => AsyncStorage.getItem(key),
  write: (key, text) => AsyncStorage.setItem(key, text),
  remove: (key) => AsyncStorage.removeItem(key),
}
