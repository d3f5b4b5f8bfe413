/**
 * What every record that the platform stores begins with.
 *
 * In all records, a field ending in `Ts` and every other time is in Unix seconds, durations are in
 * seconds, distances in metres, and money is in minor units with its currency beside it.
 */
export type StoredRecord = { id: string; createdAt: number; updatedAt: number }
