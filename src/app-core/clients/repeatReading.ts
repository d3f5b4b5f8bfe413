import { observable, reaction, runInAction, when } from 'mobx'

import { connection } from './connection'
import { isAnswerMissing } from '../errors/actionErrors'
import { Logger } from '../logging/Logger'
import { patienceMs, pauseAfter } from '../poller/patience'
import { Poller } from '../poller/Poller'
import { noteSession } from '../session/noteSession'
import { numberQuestions } from '../session/numberQuestions'

type Outcome = 'answered' | 'refused' | 'missing' | undefined

/** Observers also learn when the properties change. */
export type Reading<Given extends unknown[] = []> = {
  /** Reads now. Never fails: it tells whether the platform has answered. */
  (...given: Given): Promise<boolean>
  /** The platform has answered since the rider signed in: what the store lacks doesn't exist. */
  readonly isAnswered: boolean
  /** Nobody knows yet, but it is asked for: for half a minute at most. What was refused isn't awaited. */
  readonly isAwaited: boolean
  /**
   * It is still asked for, but the rider waits no longer: screens say what is missing, and go on without.
   */
  readonly isMissing: boolean
  /** When it was last answered or refused since the rider signed in, in milliseconds. */
  readonly settledAt: number | undefined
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
  let patience: ReturnType<typeof setTimeout> | undefined
  let failures = 0
  let settledAt: number | undefined

  const settle = (outcome: Outcome) => runInAction(() => (state.outcome = outcome))

  function end(outcome: Outcome) {
    repetition.stop()
    clearTimeout(patience)
    patience = undefined
    failures = 0
    settledAt = outcome && Date.now()
    settle(outcome)
  }

  function handleFailure(error: unknown) {
    // An outage is reported once, however long it takes.
    if (!repetition.isRunning) Logger.error(`Failed to read ${what}`, { error })
    if (!isAnswerMissing(error)) return end(state.outcome === 'answered' ? 'answered' : 'refused')
    failures += 1
    repetition.start(pauseAfter(failures))
  }

  async function ask(...given: Given): Promise<boolean> {
    if (!connection.userOrgToken) return false
    repeat = () => ask(...given)
    if (!state.outcome) patience ??= setTimeout(() => settle('missing'), patienceMs)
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
    isMissing: { get: () => state.outcome === 'missing' },
    settledAt: { get: () => settledAt },
  }) as Reading<Given>
}

/** Waits for answers from which something is to follow, however long they take. */
export const whenAnswered = (...readings: Pick<Reading, 'isAwaited' | 'isMissing'>[]) =>
  when(() => readings.every(({ isAwaited, isMissing }) => !isAwaited && !isMissing))
