import { makeAutoObservable, observableRef } from 'mobx'

import type { RiderMeRepresenteeItem } from '@quillon/api-client/client/users'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { repeatReading } from '@/app-core/clients/repeatReading'

/** The riders for whom the signed-in rider may book. */
class RepresenteeStoreClass {
  readonly name = 'RepresenteeStore'
  representees: readonly RiderMeRepresenteeItem[] = []

  readonly fetchRepresentees = repeatReading(
    'the representees',
    () => ApiClientBuilder.build().users.getMeRiderRepresentees(),
    ({ data }) => this.setRepresentees(data.map(({ representee }) => representee)),
  )

  constructor() {
    makeAutoObservable(this, {
      name: false,
      representees: observableRef,
      fetchRepresentees: false,
    })
  }

  /** Nobody has answered yet, or the answer is missing: there may be some. */
  get isUnknown(): boolean {
    return this.fetchRepresentees.isAwaited || this.fetchRepresentees.isMissing
  }

  hasRepresentees(): boolean {
    return this.representees.length > 0
  }

  getRepresentee(id: string): RiderMeRepresenteeItem | undefined {
    return this.representees.find((representee) => representee.id === id)
  }

  setRepresentees(representees: readonly RiderMeRepresenteeItem[]) {
    this.representees = representees
  }

  clear() {
    this.representees = []
  }
}

export const RepresenteeStore = new RepresenteeStoreClass()
