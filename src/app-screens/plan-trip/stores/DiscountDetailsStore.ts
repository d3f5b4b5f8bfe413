import { makeAutoObservable, observableRef } from 'mobx'

import type { FareRedemptionStub, FareStub } from '@quillon/api-client/records/fare'

type DiscountDetails = { fare: FareStub; fareRedemptions: FareRedemptionStub[] }

const compare = (a: FareRedemptionStub, b: FareRedemptionStub) => {
  if (a.type !== b.type) return a.type < b.type ? -1 : 1
  return b.amount - a.amount
}

/** The discount that the rider has asked about, for the screen that explains it. */
class DiscountDetailsStoreClass {
  readonly name = 'DiscountDetailsStore'

  details: DiscountDetails | null = null

  constructor() {
    makeAutoObservable(this, { name: false, details: observableRef })
  }

  setDetails(fare: FareStub, fareRedemptions: readonly FareRedemptionStub[]) {
    this.details = { fare, fareRedemptions: [...fareRedemptions].sort(compare) }
  }
}

export const DiscountDetailsStore = new DiscountDetailsStoreClass()
