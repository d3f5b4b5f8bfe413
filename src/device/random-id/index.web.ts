import type { RandomId } from './types'

const randomByte = () => crypto.getRandomValues(new Uint8Array(1))[0] ?? 0

/** Pages that come without encryption, as from a machine in the same room, have no `randomUUID`. */
export const randomId: RandomId = () =>
  '10000000-1000-4000-8000-100000000000'.replace(/[018]/g, (digit) =>
    (Number(digit) ^ (randomByte() & (15 >> (Number(digit) / 4)))).toString(16),
  )
