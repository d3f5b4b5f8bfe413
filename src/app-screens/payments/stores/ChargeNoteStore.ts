import { makeAutoObservable, observableRef } from 'mobx'

import type { NewCharge } from '@quillon/api-client/client/charges'

import { isNumber, isRecord, listOf } from '@/app-core/persistence/savedValues'
import type { PersistedStore } from '@/app-core/persistence/types'

/** What the app has asked to be charged, and when. With one in use, something is being bought. */
export type ChargeNote = {
  readonly price: NewCharge
  readonly notedTs: number
  readonly isInUse?: boolean
}

const isChargeNote = (saved: unknown): saved is ChargeNote =>
  isRecord<ChargeNote>(saved) && isRecord(saved.price) && isNumber(saved.notedTs)

/**
 * The charges that may have bought nothing yet. Phones close the app while its rider is in the bank's:
 * the next purchase then looks for the charge instead of making another one.
 */
export class ChargeNoteStoreClass implements PersistedStore {
  readonly name = 'ChargeNoteStore'
  readonly keptFields = { notes: listOf(isChargeNote) }
  readonly isShared = true

  notes: readonly ChargeNote[] = []

  constructor() {
    makeAutoObservable(this, {
      name: false,
      keptFields: false,
      isShared: false,
      notes: observableRef,
    })
  }

  setNotes(notes: readonly ChargeNote[]) {
    this.notes = notes
  }

  clear() {
    this.notes = []
  }
}

export const ChargeNoteStore = new ChargeNoteStoreClass()
