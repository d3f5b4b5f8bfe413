import type { NewCharge } from '@quillon/api-client/client/charges'
import type { Charge } from '@quillon/api-client/records/charge'
import type { Price } from '@quillon/api-client/records/fare'
import { ChargeStatus } from '@quillon/domain-logic/charge'
import { OrderDirection } from '@quillon/http-client-utils/OrderDirection'
import { Time } from '@quillon/time/Time'
import { HOUR } from '@quillon/time/units'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { lookRepeatedly } from '@/app-core/clients/lookRepeatedly'
import { busySeconds } from '@/app-core/clients/timeouts'
import {
  isAnswerUnclear,
  OutcomeUnknownError,
  SessionEndedError,
} from '@/app-core/errors/actionErrors'
import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { addRemark } from '@/app-core/errors/remarks'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { noteSession } from '@/app-core/session/noteSession'

import { ChargeNoteStore, type ChargeNote } from './ChargeNoteStore'
import { confirmCharge } from './confirmCharge'
import { describeCharges } from '../rules/describeCharges'

/** A charge that the app has asked for, or may have. It never holds the charge's secret. */
type Note = ChargeNote & {
  /** Known once the charge can pay: it was made, and consented to where that is needed. */
  chargeId?: string
  /** The platform must be asked what became of it. */
  isInDoubt: boolean
  /** Nobody could tell whether a purchase with it was made. */
  mayBeSpent: boolean
  isInUse: boolean
  /** Something was being bought with it when the app was closed or the page loaded anew. */
  wasCutOff: boolean
  /** Its method wasn't taken, so that it pays only for who chooses that again. */
  isMethodRefused: boolean
}
export type PaidCharge = Note & { chargeId: string }

const unpaid: readonly ChargeStatus[] = [
  ChargeStatus.RequiresAction,
  ChargeStatus.Failed,
  ChargeStatus.Refunded,
  ChargeStatus.Cancelled,
]

const startedTs = Time.getNowTs()

/** By how much a phone's clock may differ from the platform's, as after a long journey. */
const clockErrorSeconds = HOUR

/**
 * The charges of one session, until something is bought with them. One that has bought nothing pays for
 * the next purchase of its price, also if that names another method, so that nobody pays twice for one
 * ride.
 */
export class SessionCharges {
  readonly isSameSession = noteSession()
  private notes: Note[] = []
  /** The ids of those that were used, or can't be. */
  private readonly leftAlone = new Set<string>()
  /** What the platform wouldn't sell at the price that the rider has seen. */
  private readonly outdatedOffers = new Set<string>()

  /** Whether a charge at its price would buy nothing. */
  isOutdated = (offer: string | undefined) => offer !== undefined && this.outdatedOffers.has(offer)

  /** Gives a charge of each price, one after the other. They are in use until the purchase ends. */
  async payAll(prices: readonly NewCharge[]): Promise<PaidCharge[]> {
    const paid: PaidCharge[] = []
    this.adoptNotes()
    try {
      for (const price of prices) {
        paid.push((await this.findEarlier(price)) ?? (await this.make(price)))
        this.expectSameSession()
      }
      return paid
    } catch (error) {
      this.setInUse(paid, false)
      this.expectSameSession()
      // The first ride of a journey is paid for when the charge for the second one fails.
      if (paid.length) addRemark(error, describeCharges(paid, true))
      throw error
    }
  }

  /** They have bought something: nothing of their price is left to look for, unless it is in use. */
  endWithSuccess(paid: readonly PaidCharge[]) {
    this.setInUse(paid, false)
    for (const { price, chargeId } of paid) {
      this.leftAlone.add(chargeId)
      this.keep(this.notes.filter((note) => note.isInUse || !isSame(note.price, price)))
    }
  }

  /**
   * Tells whether they can pay for the next attempt; undefined where nobody can tell whether they have
   * bought something already.
   */
  endWithFailure(
    paid: readonly PaidCharge[],
    failure: unknown,
    offers: readonly (string | undefined)[],
  ): boolean | undefined {
    this.setInUse(paid, false)
    const name = ErrorHelper.getNetworkErrorName(failure)
    const isTooSmall = name === 'InsufficientChargeError'
    const isMethodRefused = name === 'PaymentMethodError'
    for (const note of paid) {
      // Whatever went wrong, the platform may know more of it by now.
      note.isInDoubt = true
      note.mayBeSpent ||= failure instanceof OutcomeUnknownError
      note.isMethodRefused ||= isMethodRefused
      // One that can't buy anything must not be in the way of one that can.
      if (isTooSmall) {
        this.leftAlone.add(note.chargeId)
        this.forget(note)
      }
    }
    if (paid.some(({ mayBeSpent }) => mayBeSpent)) return undefined
    if (isTooSmall) for (const offer of offers) if (offer) this.outdatedOffers.add(offer)
    return !isTooSmall && !isMethodRefused
  }

  /**
   * Takes over those from before the app was closed, or from another window: only the platform knows what
   * they came to.
   */
  private adoptNotes() {
    const isKnown = ({ price, notedTs }: ChargeNote) =>
      this.notes.some((note) => note.notedTs === notedTs && isSame(note.price, price))
    // Another window is buying with it; one from before this window began was cut off.
    const isTaken = ({ isInUse, notedTs }: ChargeNote) => isInUse && notedTs > startedTs
    const others = ChargeNoteStore.notes.filter((note) => !isKnown(note) && !isTaken(note))
    this.notes = [...this.notes, ...others.map(beginNote)]
  }

  private async make(price: NewCharge): Promise<PaidCharge> {
    const note = { ...beginNote({ price, notedTs: Time.getNowTs() }), isInUse: true }
    // Before it is sent: however that ends, the next attempt looks for it.
    this.keep([...this.notes, note])
    try {
      const { charges } = ApiClientBuilder.build()
      const charge = await charges.post(price)
      this.expectSameSession()
      await confirmCharge(charge)
      return Object.assign(note, { chargeId: charge.id, isInDoubt: false })
    } catch (error) {
      this.expectSameSession()
      if (isAnswerUnclear(error)) return this.findLost(note, error)
      this.setInUse([note], false)
      if (ErrorHelper.isNetworkError(error)) this.forget(note)
      throw error
    }
  }

  /** The money may be taken although nobody said so. */
  private async findLost(note: Note, failure: unknown): Promise<PaidCharge> {
    this.setInUse([note], false)
    if (!mayAsk()) throw new OutcomeUnknownError(failure, true)
    const found = await lookRepeatedly(() => this.lookFor(note.price, [note]))
    if (!found) throw failure
    this.setInUse([found], true)
    return found
  }

  /** Fails when it can't be told whether there is one. */
  private async findEarlier(price: NewCharge): Promise<PaidCharge | undefined> {
    const notes = this.notes.filter((note) => isSame(note.price, price) && isFree(note, price))
    const paid = notes.filter(isPaid)
    const certain = paid.find(({ isInDoubt }) => !isInDoubt)
    const isAsked = !certain && notes.length > 0 && mayAsk()
    const look = () => this.lookFor(price, notes)
    // The platform may still be at work on it.
    const isDue = notes.some(
      ({ wasCutOff, notedTs }) => wasCutOff && Time.getNowTs() - notedTs < busySeconds,
    )
    const found = isAsked ? await (isDue ? lookRepeatedly(look) : look()) : (certain ?? paid[0])
    if (found) this.setInUse([found], true)
    return found
  }

  private async lookFor(price: NewCharge, notes: Note[]): Promise<PaidCharge | undefined> {
    const recent = await this.listCharges()
    const sinceTs = Math.min(...notes.map(({ notedTs }) => notedTs)) - clockErrorSeconds
    const charge = recent.find(
      (each) =>
        each.createdAt >= sinceTs &&
        isSame(each, price) &&
        canPay(each) &&
        !this.isTaken(each, price),
    )
    if (!charge) return undefined
    const note = notes.find(({ chargeId }) => chargeId === charge.id) ?? notes[0]!
    return Object.assign(note, { chargeId: charge.id, isInDoubt: false, mayBeSpent: false })
  }

  private async listCharges(): Promise<Charge[]> {
    this.expectSameSession()
    try {
      const { charges } = ApiClientBuilder.build()
      const { data } = await charges.list({
        userId: AuthenticatorHelper.getRider().id,
        orderBy: 'createdAt',
        orderDirection: OrderDirection.Descending,
      })
      return data
    } catch (error) {
      this.expectSameSession()
      throw new OutcomeUnknownError(error, true)
    }
  }

  private isTaken = ({ id }: Charge, price: NewCharge) =>
    this.leftAlone.has(id) ||
    this.notes.some((note) => note.chargeId === id && !isFree(note, price))

  private forget(forgotten: Note) {
    this.keep(this.notes.filter((note) => note !== forgotten))
  }

  private setInUse(notes: readonly Note[], isInUse: boolean) {
    // What costs nothing, or is paid on board, leaves the device's notes as they are.
    if (!notes.length) return
    for (const note of notes) note.isInUse = isInUse
    this.keep(this.notes)
  }

  private keep(notes: Note[]) {
    this.notes = notes
    if (!this.isSameSession()) return
    ChargeNoteStore.setNotes(
      notes.map(({ price, notedTs, isInUse }) => ({ price, notedTs, isInUse })),
    )
  }

  private expectSameSession() {
    if (!this.isSameSession()) throw new SessionEndedError()
  }
}

const beginNote = ({ price, notedTs, isInUse = false }: ChargeNote): Note => ({
  price,
  notedTs,
  wasCutOff: isInUse,
  isInDoubt: true,
  mayBeSpent: false,
  isInUse: false,
  isMethodRefused: false,
})

/** Without the permission the question for charges would end the session. */
const mayAsk = () => AuthenticatorHelper.permissions?.includes('GET_OWN_CHARGE') ?? false

const isSame = (one: Price, other: Price) =>
  one.amount === other.amount && one.currency === other.currency

const isFree = ({ isInUse, isMethodRefused, price }: Note, { paymentMethodId }: NewCharge) =>
  !isInUse && !(isMethodRefused && price.paymentMethodId !== paymentMethodId)

const isPaid = (note: Note): note is PaidCharge => note.chargeId !== undefined

/** Whether it was paid and has bought nothing. */
function canPay({ status, requestId, farePassAllocationId, walletId, ticketId }: Charge): boolean {
  return !unpaid.includes(status) && !(requestId ?? farePassAllocationId ?? walletId ?? ticketId)
}
