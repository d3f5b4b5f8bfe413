import type { ApiClient } from './ApiClientBuilder'

/** What `doOnce` needs to know of an action. */
export type OnceAction<Result, Trace, Payment> = {
  /** The action and what it acts on, such as "cancel requests/4711": one of a name runs at a time. */
  name: string
  /** What the rider wants of it, as plain JSON, where there is a choice. */
  wish?: unknown
  /** Where wishes that differ can mean the same. */
  isSameWish?: (earlier: never) => boolean
  /** Who asks for the same again later means another one, as when buying. Else it changes nothing. */
  counts?: 'each time'
  /**
   * Only for what there is one of, whoever made it and whatever is wanted, such as a ride's tip: whether the
   * one that stands is what the rider wants. Nothing more is sent then.
   */
  isWanted?: (standing: Result) => boolean
  /** Its attempt is noted on the device, which must hold no secret. */
  takesMoney?: boolean
  /**
   * Gathers by what its effect will be known, as plain JSON: an id, or what is there already. If it fails,
   * nothing is paid or sent.
   */
  prepare?: (read: ApiClient) => Promise<Trace>
  /** Pays first, and hands on what the platform is told of that. */
  pay?: (buy: (payment: Payment) => Promise<Result>, read: ApiClient) => Promise<Result>
  /** An earlier attempt took effect after all: what it was paid with, as plain JSON, is spent. */
  onSpent?: (payment: Payment) => unknown
  /** Asks the platform to act, in a single call. */
  send: (act: ApiClient, payment: Payment) => Promise<Result>
  /**
   * Reads the result of the attempt with this trace, which may be an earlier one's: undefined if it has none.
   * What was there before the attempt isn't its result.
   */
  find: (read: ApiClient, trace: Trace) => Promise<Result | undefined>
  /** Names the result for a rider who wanted something else meanwhile. */
  describe?: (result: Result, trace: Trace) => string
  /** Shows the result in the app, whoever is told of it. */
  onEffect?: (result: Result) => unknown
}
