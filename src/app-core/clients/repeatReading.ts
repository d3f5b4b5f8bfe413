import { isAnswerUnclear } from '../errors/actionErrors'
import { Logger } from '../logging/Logger'
import { Poller } from '../poller/Poller'
import { noteSession } from '../session/noteSession'

const pauseMilliseconds = 5000

/**
 * A reading that the app can't do without, such as that of the services. Without a clear answer it is
 * repeated until there is one or the rider has left. It never fails: what wasn't read stays as it was.
 *
 *     readonly update = repeatReading('services', () => this.retrieveServices())
 *
 * `read` fails as its questions do, and checks itself whether its answers are still wanted.
 */
export function repeatReading(what: string, read: () => Promise<unknown>): () => Promise<void> {
  let isSameSession = noteSession()
  const repetition = new Poller(() => (isSameSession() ? ask() : repetition.stop()))

  async function ask(): Promise<void> {
    const isStillAsked = noteSession()
    isSameSession = isStillAsked
    try {
      await read()
      if (isStillAsked()) repetition.stop()
    } catch (error) {
      if (!isStillAsked()) return
      // An outage is reported once, however long it takes.
      if (!repetition.isRunning) Logger.error(`Failed to read ${what}`, { error })
      if (!isAnswerUnclear(error)) repetition.stop()
      else if (!repetition.isRunning) repetition.start(pauseMilliseconds)
    }
  }

  return ask
}
