import { makeAutoObservable, observableRef } from 'mobx'

import type { RiderMeRepresenteeItem } from '@quillon/api-client/client/users'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { numberQuestions } from '@/app-core/session/numberQuestions'

/** The riders for whom the signed-in rider may book. */
class RepresenteeStoreClass {
  readonly name = 'RepresenteeStore'
  representees: readonly RiderMeRepresenteeItem[] = []
  private readonly ask = numberQuestions()

  constructor() {
    makeAutoObservable<this, 'ask'>(this, {
      name: false,
      representees: observableRef,
      ask: false,
    })
  }

  hasRepresentees(): boolean {
    return this.representees.length > 0
  }

  getRepresentee(id: string): RiderMeRepresenteeItem | undefined {
    return this.representees.find((representee) => representee.id === id)
  }

  async fetchRepresentees(): Promise<void> {
    const isCurrent = this.ask()
    const { data } = await ApiClientBuilder.build().users.getMeRiderRepresentees()
    const representees = data.map(({ representee }) => representee)
    if (isCurrent()) this.setRepresentees(representees)
  }

  setRepresentees(representees: readonly RiderMeRepresenteeItem[]) {
    this.representees = representees
  }

  clear() {
    this.representees = []
  }
}

export const RepresenteeStore = new RepresenteeStoreClass()
