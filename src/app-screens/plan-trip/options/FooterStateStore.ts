import { makeAutoObservable, observableRef } from 'mobx'

import type { TripOptionRecord } from '../rules/TripOptionRecord'
import type { TripPaymentValidationResult } from '../rules/TripPaymentValidator'

type FooterState = {
  isLoading: boolean
  selectedTripOption?: TripOptionRecord
  paymentValidation: TripPaymentValidationResult | null
  onContinuePress: (option: TripOptionRecord) => void
}

/** What the options screen tells the footer, which stands outside it in the sheet. */
class FooterStateStoreClass {
  readonly name = 'FooterStateStore'

  state: FooterState = { isLoading: false, paymentValidation: null, onContinuePress: () => {} }

  constructor() {
    makeAutoObservable(this, { name: false, state: observableRef })
  }

  setState(state: FooterState) {
    this.state = state
  }
}

export const FooterStateStore = new FooterStateStoreClass()
