import type { SavedValueCheck } from './savedValues'

/** What a store keeps on the device: a JSON object of its kept fields. */
export type StoredFields = Record<string, unknown>

/** Reads and writes the record of one store. */
export type RecordStorage = {
  /** Nothing when there is no record; fails when there is one that can't be read. */
  read: (name: string) => Promise<StoredFields | undefined>
  write: (name: string, fields: StoredFields) => Promise<void>
  /** Tells when another window of the app has written the record. */
  watch?: (name: string, onChange: () => void) => void
}

/**
 * An observable store, some of whose fields survive a restart of the app. `keptFields` names them in
 * the order of the record, each with the check that a saved value must pass:
 *
 *     readonly name = 'HostStore'
 *     readonly keptFields = { host: isText, possibleHosts: listOf(isText) }
 *
 * Only the stores that the app's wiring lists are restored and written.
 */
export type PersistedStore = {
  /** The record's key on the device. */
  readonly name: string
  readonly keptFields: Readonly<Record<string, SavedValueCheck>>
  /** Where the record lies, when it is not simply beside the others. */
  readonly recordStorage?: RecordStorage
}
