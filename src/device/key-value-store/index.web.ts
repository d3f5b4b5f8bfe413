import type { KeyValueStore } from './types'

export const keyValueStore: KeyValueStore = {
  read: async (key) => localStorage.getItem(key),
  write: async (key, text) => localStorage.setItem(key, text),
  remove: async (key) => localStorage.removeItem(key),
  watch: (watched, onChange) =>
    window.addEventListener('storage', ({ key, storageArea }) => {
      if (key === watched && storageArea === localStorage) onChange()
    }),
}
