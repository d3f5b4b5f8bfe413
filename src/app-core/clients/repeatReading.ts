import { observable, reaction, runInAction, when } from 'mobx'

import { connection } from './connection'
import { isAnswerUnclear } from '../errors/actionErrors'
import { Logger } from '../logging/Logger'
import { Poller } from '../poller/Poller'
import { noteSession } from '../session/noteSession'
import { numberQuestions } from '../session/numberQuestions'

const firstPauseMs = 5000
const longestPauseMs = 30_000

type Outcome = 'answered' | 'refused' | undefined

/** Observers also learn when the two properties change. */
export type Reading<Given extends unknown[] = []> = {
  /** Reads now. Never fails: it tells whether the platform has answered. */
  (...given: Given): Promise<boolean>
  /** The platform has answered since the rider signed in: what the store lacks doesn't exist. */
  readonly isAnswered: boolean
  /** Nobody knows yet, but it is asked for. What was refused isn't awaited. */
  readonly isAwaited: boolean
}

/**
 * A reading that the app can't do without, such as that of the services. Without a clear answer it is
 * repeated until there is one or the rider has left, and what the store held stays.
 *
 *     readonly update = repeatReading('the services', listServices, (services) => this.keep(services))
 *
 * `read` fails as its questions do. `keep` writes the answer, unless it belongs to another session or a
 * newer question was answered before. Whoever reads also waits for what `keep` gives.
 */
export function repeatReading<Answer, Given extends unknown[] = []>(
  what: string,
  read: (...given: Given) => Promise<Answer>,
  keep: (answer: Answer) => unknown = () => undefined,
): Reading<Given> {
  const state = observable<{ outcome: Outcome }>({ outcome: undefined })
  const number = numberQuestions()
  const repetition = new Poller(() => repeat())
  let repeat: () => Promise<unknown>
  let pauseMs = firstPauseMs

  function end(outcome: Outcome) {
    repetition.stop()
    pauseMs = firstPauseMs
    runInAction(() => (state.outcome = outcome))
  }

  function handleFailure(error: unknown) {
    // An outage is reported once, however long it takes.
    if (!repetition.isRunning) Logger.error(`Failed to read ${what}`, { error })
    if (!isAnswerUnclear(error)) return end(state.outcome ?? 'refused')
    repetition.start(pauseMs)
    pauseMs = Math.min(pauseMs * 2, longestPauseMs)
  }

  async function ask(...given: Given): Promise<boolean> {
    if (!connection.userOrgToken) return false
    repeat = () => ask(...given)
    const isSameSession = noteSession()
    const isCurrent = number()
    try {
      const answer = await read(...given)
      if (!isCurrent()) return true
      await runInAction(() => {
        const following = keep(answer)
        end('answered')
        return following
      })
      return true
    } catch (error) {
      if (isSameSession()) handleFailure(error)
      return false
    }
  }

  reaction(
    () => connection.userOrgToken,
    () => end(undefined),
  )
  return Object.defineProperties(ask, {
    isAnswered: { get: () => state.outcome === 'answered' },
    isAwaited: { get: () => state.outcome === undefined },
  }) as Reading<Given>
}

/** Waits for answers from which something is to follow, however long they take. */
export const whenAnswered = (...readings: Pick<Reading, 'isAwaited'>[]) =>
  when(() => readings.every(({ isAwaited }) => !isAwaited))
