import { onlineManager } from '@tanstack/react-query'

import { isHttpClientError } from '@quillon/http-client-utils/HttpClientError'
import { Time } from '@quillon/time/Time'

import { ApiClientBuilder, type ApiClient } from './ApiClientBuilder'
import { AttemptStore, type Attempt } from './AttemptStore'
import { lookRepeatedly } from './lookRepeatedly'
import { busySeconds } from './timeouts'
import {
  EarlierAttemptError,
  isAnswerUnclear,
  OfflineError,
  OutcomeUnknownError,
  SessionEndedError,
} from '../errors/actionErrors'
import { Logger } from '../logging/Logger'
import { openScreen } from '../routing/openScreen'
import { noteSession } from '../session/noteSession'

type Action<Result, Trace, Payment> = {
  /** The action and what it acts on, such as "cancel requests/4711": one of a name runs at a time. */
  name: string
  /** What the rider wants of it, as plain JSON, where there is a choice. */
  wish?: unknown
  /** Where wishes that differ can mean the same. */
  isSameWish?: (earlier: never) => boolean
  /**
   * "each time": who asks for the same again later means another one, as when buying. "once a wish", the
   * usual: the same again changes nothing. "once": nothing can follow, whatever is wanted, such as a tip.
   */
  counts?: 'each time' | 'once a wish' | 'once'
  /** Its attempt is noted on the device, which must hold no secret. */
  takesMoney?: boolean
  /**
   * Gathers by what its effect will be known, as plain JSON: an id, or what is there already. If it fails,
   * nothing is paid or sent.
   */
  prepare?: (read: ApiClient) => Promise<Trace>
  /** Pays first, and hands on what the platform is told of that. */
  pay?: (buy: (payment: Payment) => Promise<Result>, read: ApiClient) => Promise<Result>
  /** Asks the platform to act, in a single call. */
  send: (act: ApiClient, payment: Payment) => Promise<Result>
  /** Reads the result of the attempt with this trace, which may be an earlier one's: undefined if it has none. */
  find: (read: ApiClient, trace: Trace) => Promise<Result | undefined>
  /** Names the result for a rider who wanted something else meanwhile. */
  describe?: (result: Result, trace: Trace) => string
  /** Shows the result in the app, whoever is told of it. */
  onEffect?: (result: Result) => unknown
}

type Asked = {
  isSameSession: () => boolean
  screen: string | undefined
}

type Running = Asked & { wish: unknown; result: Promise<unknown> }
const running = new Map<string, Running>()

/**
 * Books, pays, cancels: whatever must happen once, however often the rider presses and whatever the
 * network does.
 *
 *     const ticket = await doOnce({
 *       name: 'buy a ticket',
 *       wish: order,
 *       counts: 'each time',
 *       takesMoney: true,
 *       prepare: async (read) => ({ idsBefore: await listIds(read) }),
 *       send: (act) => act.ticketInstance.post(order),
 *       find: (read, { idsBefore }) => findNewTicket(read, idsBefore),
 *     })
 *
 * Without a clear answer the platform is asked what it holds. If that shows no effect, the call's error is
 * thrown; if it can't be told, an `OutcomeUnknownError`. Either way the next action of this name looks for
 * the present one before anything is paid or sent. If that took effect after all, it is the result for who
 * wants the same and is still on that screen; anybody else gets an `EarlierAttemptError`, and the press
 * after it acts.
 */
export async function doOnce<Result, Trace = undefined, Payment = undefined>(
  action: Action<Result, Trace, Payment>,
): Promise<Result> {
  const { name, wish } = action
  const asked = { isSameSession: noteSession(), screen: openScreen.getKey() }
  for (let present = findRunning(name); present; present = findRunning(name)) {
    if (isWanted(action, present.wish)) return present.result as Promise<Result>
    // Another wish waits for its turn: what came of the present one must be known first.
    await present.result.catch(() => undefined)
    expectSameSession(asked)
  }
  const result = act(action, asked).finally(() => {
    if (running.get(name)?.result === result) running.delete(name)
  })
  running.set(name, { ...asked, wish, result })
  return result
}

function findRunning(name: string) {
  const present = running.get(name)
  return present?.isSameSession() ? present : undefined
}

const isWanted = <Result, Trace, Payment>(
  { wish, isSameWish }: Action<Result, Trace, Payment>,
  earlier: unknown,
) => isSameWish?.(earlier as never) ?? JSON.stringify(wish) === JSON.stringify(earlier)

async function act<Result, Trace, Payment>(
  action: Action<Result, Trace, Payment>,
  asked: Asked,
): Promise<Result> {
  if (!onlineManager.isOnline()) throw new OfflineError()
  const earlier = await findEarlier(action, asked)
  if (earlier !== undefined) return earlier

  const trace = (await action.prepare?.(ApiClientBuilder.build())) as Trace
  expectSameSession(asked)
  const buy = (payment: Payment) => send(action, asked, trace, payment)
  const result = await (action.pay
    ? action.pay(buy, ApiClientBuilder.build())
    : buy(undefined as Payment))
  expectSameSession(asked)
  await show(action, result)
  return result
}

/** What came of the last attempt, if that is uncertain; the doubt is over with it. */
async function findEarlier<Result, Trace, Payment>(
  action: Action<Result, Trace, Payment>,
  asked: Asked,
): Promise<Result | undefined> {
  const { name, counts, describe } = action
  const attempt = AttemptStore.find(name)
  if (!attempt) return undefined
  const lookOnce = () => look(action, asked, attempt.trace as Trace)
  const result = await (isAnswerDue(attempt) ? lookRepeatedly(lookOnce) : lookOnce()).catch(
    (error: Error) => {
      // The note of an older version of the app may make no sense to this one: it isn't in the way for ever.
      if (error.cause && !isHttpClientError(error.cause)) AttemptStore.forget(name)
      throw error
    },
  )
  AttemptStore.forget(name)
  if (result === undefined) return undefined

  await show(action, result)
  const isStillMeant = counts !== 'each time' || attempt.screen === asked.screen
  if (isStillMeant && isWanted(action, attempt.wish)) return result
  throw new EarlierAttemptError(counts === 'once', describe?.(result, attempt.trace as Trace))
}

/** The app was closed, or the page loaded anew, while the platform may still have been at work. */
const isAnswerDue = ({ sentTs = -Infinity }: Attempt) => Time.getNowTs() - sentTs < busySeconds

async function send<Result, Trace, Payment>(
  action: Action<Result, Trace, Payment>,
  asked: Asked,
  trace: Trace,
  payment: Payment,
): Promise<Result> {
  expectSameSession(asked)
  const { name, wish, takesMoney: isKept = false } = action
  // Before it is sent: the app may be closed before there is an answer.
  const attempt = { name, wish, trace, screen: asked.screen }
  AttemptStore.note({ ...attempt, sentTs: Time.getNowTs() }, { isKept })
  let result: Result | undefined
  try {
    result = await action.send(ApiClientBuilder.build(), payment)
    expectSameSession(asked)
  } catch (failure) {
    expectSameSession(asked)
    if (isAnswerUnclear(failure)) {
      Logger.warn('An action got no clear answer', { error: failure })
      AttemptStore.note(attempt, { isKept })
      result = await lookRepeatedly(() => look(action, asked, trace))
      // The doubt stays: what was sent may take effect late.
      if (result === undefined) throw failure
    } else {
      AttemptStore.forget(name)
      throw failure
    }
  }
  AttemptStore.forget(name)
  return result
}

async function look<Result, Trace, Payment>(
  { find }: Action<Result, Trace, Payment>,
  asked: Asked,
  trace: Trace,
) {
  expectSameSession(asked)
  try {
    return await find(ApiClientBuilder.build(), trace)
  } catch (error) {
    throw new OutcomeUnknownError(error)
  } finally {
    expectSameSession(asked)
  }
}

function expectSameSession({ isSameSession }: Asked) {
  if (!isSameSession()) throw new SessionEndedError()
}

/** The platform has acted: nothing that fails from here on can undo that. */
async function show<Result, Trace, Payment>(
  { name, onEffect }: Action<Result, Trace, Payment>,
  result: Result,
) {
  try {
    await onEffect?.(result)
  } catch (error) {
    Logger.error('Failed to show what an action brought', { error, extra: { name } })
  }
}
