import { isAnswerUnclear, OutcomeUnknownError, SessionEndedError } from '../errors/actionErrors'
import { Logger } from '../logging/Logger'
import { noteSession } from '../session/noteSession'

/** Seconds after an unclear answer at which the platform is asked what it holds. */
const lookAtSeconds = [0, 2, 5, 10]

/** Reads the result of an action: undefined when it took no effect. Fails when that can't be read. */
type Look<Result> = () => Promise<Result | undefined>

type Action<Result> = {
  /** Notes what is there already, where only that tells the effect apart. If it fails, nothing is sent. */
  prepare?: () => Promise<unknown>
  /** Asks the platform to act, in a single call that ends after `busySeconds`. */
  send: () => Promise<Result>
  look: Look<Result>
}

type Noted<Value> = { value: Value; isSameSession: () => boolean }

/* By what they act on. */
const running = new Map<string, Noted<Promise<unknown>>>()
/** Actions that may have taken effect, or may still do so. */
const inDoubt = new Map<string, Noted<Look<unknown>>>()

const getOf = <Value>(notes: Map<string, Noted<Value>>, what: string) => {
  const note = notes.get(what)
  return note?.isSameSession() ? note.value : undefined
}

/**
 * Books, pays, cancels: whatever must happen once, however often the rider presses and whatever the
 * network does. `what` names the action and what it acts on, such as "cancel requests/4711": one of a
 * name runs at a time, and who asks for it meanwhile gets the same result.
 *
 *     const tip = await doOnce(`tip ${requestId}`, {
 *       send: () => createTip(requestId, amount),
 *       look: () => findTip(requestId),
 *     })
 *
 * Without a clear answer the platform is asked what it holds. If that shows no effect, the call's
 * error is thrown; if it can't be told, an `OutcomeUnknownError`. Either way the next action of this
 * name looks for the present one before it sends anything, and takes its result if there is one.
 * A success reaches only the session that asked for it.
 */
export function doOnce<Result>(what: string, action: Action<Result>): Promise<Result> {
  const present = getOf(running, what) as Promise<Result> | undefined
  if (present) return present

  const isSameSession = noteSession()
  const value = act(what, action, isSameSession).finally(() => {
    if (running.get(what)?.value === value) running.delete(what)
  })
  running.set(what, { value, isSameSession })
  return value
}

/**
 * The result of the last action of this name, if its outcome wasn't certain and it took effect after
 * all. `doOnce` asks by itself; who pays before it acts must ask before paying.
 */
export async function lookForEarlier<Result>(what: string): Promise<Result | undefined> {
  const look = getOf(inDoubt, what) as Look<Result> | undefined
  if (!look) return undefined
  const found = await lookOnce(look, noteSession())
  inDoubt.delete(what)
  return found
}

async function act<Result>(
  what: string,
  { prepare, send, look }: Action<Result>,
  isSameSession: () => boolean,
): Promise<Result> {
  const earlier = await lookForEarlier<Result>(what)
  if (earlier !== undefined) return earlier
  await prepare?.()
  if (!isSameSession()) throw new SessionEndedError()

  let failure: unknown
  try {
    const result = await send()
    if (isSameSession()) return result
  } catch (error) {
    failure = error
  }
  if (!isSameSession()) throw new SessionEndedError()
  if (!isAnswerUnclear(failure)) throw failure

  Logger.warn('An action got no clear answer', { error: failure })
  inDoubt.set(what, { value: look, isSameSession })
  const result = await lookRepeatedly(look, isSameSession)
  if (result === undefined) throw failure
  inDoubt.delete(what)
  return result
}

async function lookOnce<Result>(look: Look<Result>, isSameSession: () => boolean) {
  try {
    const found = await look()
    if (isSameSession()) return found
  } catch (error) {
    if (isSameSession()) throw new OutcomeUnknownError(error)
  }
  throw new SessionEndedError()
}

/** What was sent may take effect late, so that the last reading decides. */
async function lookRepeatedly<Result>(look: Look<Result>, isSameSession: () => boolean) {
  const startMs = Date.now()
  let failure: unknown
  for (const [index, second] of lookAtSeconds.entries()) {
    const elapsedMs = Date.now() - startMs
    const nextSecond = lookAtSeconds[index + 1] ?? Infinity
    // After a slow reading, those that fell due meanwhile are left out.
    if (elapsedMs >= nextSecond * 1000) continue
    await new Promise((resolve) => setTimeout(resolve, second * 1000 - elapsedMs))
    if (!isSameSession()) throw new SessionEndedError()
    try {
      failure = undefined
      const found = await lookOnce(look, isSameSession)
      if (found !== undefined) return found
    } catch (error) {
      failure = error
    }
  }
  if (failure) throw failure
  return undefined
}
