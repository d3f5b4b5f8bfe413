import type { KeyValueStore } from '@/device/key-value-store/types'

function buildStore() {
  const texts = new Map<string, string>()
  const store: KeyValueStore = {
    read: async (key) => texts.get(key) ?? null,
    write: async (key, text) => void texts.set(key, text),
    remove: async (key) => void texts.delete(key),
  }
  return { texts, store }
}

export const records = buildStore()
export const secrets = buildStore()

/** What the app under test has kept on its device. */
export const keptTexts = records.texts
export const keptSecrets = secrets.texts
