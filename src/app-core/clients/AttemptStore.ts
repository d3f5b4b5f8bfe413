import { makeAutoObservable, observableRef } from 'mobx'

import { isRecord, isText, listOf } from '../persistence/savedValues'
import type { PersistedStore } from '../persistence/types'

/** An action that was sent and may have taken effect. Its wish and trace are plain JSON. */
export type Attempt = {
  readonly name: string
  readonly wish?: unknown
  readonly trace?: unknown
  /** The screen on which it was asked for. */
  readonly screen?: string
  /** While its answer is due. It stays when the app is closed or the page loaded anew meanwhile. */
  readonly sentTs?: number
}

const isAttempt = (saved: unknown): saved is Attempt =>
  isRecord<Attempt>(saved) && isText(saved.name)

/**
 * The actions without a clear answer yet, one of each name. Those that take money outlive the app: a page
 * that is loaded anew, or a phone that closed the app, then looks for the purchase before making another.
 */
export class AttemptStoreClass implements PersistedStore {
  readonly name = 'AttemptStore'
  readonly keptFields = { kept: listOf(isAttempt) }
  readonly isShared = true

  kept: readonly Attempt[] = []
  private others: readonly Attempt[] = []

  constructor() {
    makeAutoObservable<this, 'others'>(this, {
      name: false,
      keptFields: false,
      isShared: false,
      kept: observableRef,
      others: observableRef,
    })
  }

  find(name: string): Attempt | undefined {
    return [...this.kept, ...this.others].find((attempt) => attempt.name === name)
  }

  note(attempt: Attempt, { isKept }: { isKept: boolean }) {
    this.forget(attempt.name)
    if (isKept) this.kept = [...this.kept, attempt]
    else this.others = [...this.others, attempt]
  }

  forget(name: string) {
    const isOther = (attempt: Attempt) => attempt.name !== name
    if (!this.kept.every(isOther)) this.kept = this.kept.filter(isOther)
    if (!this.others.every(isOther)) this.others = this.others.filter(isOther)
  }

  clear() {
    this.kept = []
    this.others = []
  }
}

export const AttemptStore = new AttemptStoreClass()
