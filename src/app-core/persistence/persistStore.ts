import { compareStructural, reaction, runInAction, toJS } from 'mobx'

import { deviceRecords, UnreadableRecordError } from './deviceRecords'
import { readPatiently } from './readPatiently'
import type { PersistedStore, StoredFields } from './types'

/**
 * Brings a store's kept fields back from the device, and from now on writes them there whenever one
 * of them changes. Fails when the record can't be read; the store then has its first values.
 */
export async function persistStore(store: PersistedStore): Promise<void> {
  const storage = store.recordStorage ?? deviceRecords
  let writes = Promise.resolve()

  // One write after the other, so that an older state never lands on a newer one.
  const write = (fields: StoredFields) => {
    writes = writes.then(() => storage.write(store.name, fields)).catch(() => undefined)
  }
  reaction(() => getKeptFields(store), write, { equals: compareStructural })

  try {
    const saved = await readPatiently(() => storage.read(store.name))
    if (saved) restoreFields(store, saved)
  } catch (error) {
    // A record that the device failed to read may be fine the next time, so it isn't overwritten.
    if (error instanceof UnreadableRecordError) write(getKeptFields(store))
    throw error
  }
}

function getKeptFields(store: PersistedStore): StoredFields {
  const values = store as unknown as StoredFields
  return Object.fromEntries(Object.keys(store.keptFields).map((key) => [key, toJS(values[key])]))
}

/** A field whose saved value no longer fits keeps its first value; the others don't suffer from it. */
function restoreFields(store: PersistedStore, saved: StoredFields) {
  const usable = Object.entries(store.keptFields).filter(
    ([key, isUsable]) => key in saved && isUsable(saved[key]),
  )
  runInAction(() =>
    Object.assign(store, Object.fromEntries(usable.map(([key]) => [key, saved[key]]))),
  )
}
