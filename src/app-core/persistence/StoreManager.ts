import { persistStore } from './persistStore'
import type { PersistedStore } from './types'
import { Logger } from '../logging/Logger'

type ClearableStore = { clear: () => void }

type ManagedStores = {
  /** Restored one after the other, in this order. */
  persisted: readonly PersistedStore[]
  /** Belong to the signed-in account and are emptied with it, in this order. */
  accountBound: readonly ClearableStore[]
}

let stores: ManagedStores = { persisted: [], accountBound: [] }

/** Knows which stores outlive the app's run, and which must not outlive the rider's session. */
export const StoreManager = {
  /** The stores stand above this module: the app's wiring hands them over at the start. */
  manage(given: ManagedStores) {
    stores = given
  },

  /** Never fails: a store that can't be restored has its first values and holds up no other. */
  async hydratePersistedStores(): Promise<void> {
    for (const store of stores.persisted) {
      try {
        await persistStore(store)
      } catch (error) {
        Logger.error('Failed to hydrate stores', { error, extra: { store: store.name } })
      }
    }
  },

  clearAccountStores() {
    for (const store of stores.accountBound) store.clear()
  },
}
