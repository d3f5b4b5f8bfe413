import { deviceRecords, UnreadableRecordError } from './deviceRecords'
import { readPatiently } from './readPatiently'
import { listOf, type SavedValueCheck } from './savedValues'
import { Logger } from '../logging/Logger'

/**
 * What a rider's money depends on. It belongs to the rider, not to the session: it stays on the device
 * under their id when they sign out, and so must hold no secret. It is read anew each time, as another
 * window of the app may have written it. Neither reading nor writing fails.
 */
export class RiderNotes<Note> {
  /** What the device didn't take. */
  private readonly unsaved = new Map<string, readonly Note[]>()
  /** What the device failed to read may be fine the next time, so it isn't overwritten. */
  private readonly unread = new Set<string>()

  constructor(
    private readonly name: string,
    private readonly isNote: SavedValueCheck<Note>,
  ) {}

  async read(riderId: string): Promise<readonly Note[]> {
    const key = this.buildKey(riderId)
    const unsaved = this.unsaved.get(key)
    if (unsaved) return unsaved
    try {
      const { notes = [] } = (await readPatiently(() => deviceRecords.read(key))) ?? {}
      this.unread.delete(key)
      return listOf(this.isNote)(notes) ? notes : []
    } catch (error) {
      if (!(error instanceof UnreadableRecordError)) this.unread.add(key)
      Logger.error('Failed to read notes', { error, extra: { name: this.name } })
      return []
    }
  }

  async write(riderId: string, notes: readonly Note[]): Promise<void> {
    const key = this.buildKey(riderId)
    if (this.unread.has(key)) return void this.unsaved.set(key, notes)
    try {
      await deviceRecords.write(key, { notes })
      this.unsaved.delete(key)
    } catch (error) {
      this.unsaved.set(key, notes)
      Logger.error('Failed to write notes', { error, extra: { name: this.name } })
    }
  }

  private buildKey = (riderId: string) => `${this.name}/${riderId}`
}
