import { keyValueStore } from '@/device/key-value-store'

import { isRecord } from './savedValues'
import type { RecordStorage, StoredFields } from './types'

/** A record that is on the device but makes no sense; a store does better without it. */
export class UnreadableRecordError extends Error {
  override name = 'UnreadableRecordError'
}

export const deviceRecords: RecordStorage = {
  async read(name) {
    const text = await keyValueStore.read(name)
    if (text === null) return undefined
    const record = parse(text)
    return isRecord<StoredFields>(record) ? record : undefined
  },

  write: (name, fields) => keyValueStore.write(name, JSON.stringify(fields)),

  watch: (name, onChange) => keyValueStore.watch?.(name, onChange),
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    // The parser's own message quotes the text, which belongs to the rider.
    throw new UnreadableRecordError('The record is no valid JSON')
  }
}
