import { makeAutoObservable, observableRef } from 'mobx'

import type { PartialPlanTripParams } from '@/app-core/routing/planTripParams'
import { PlanTripStore } from '@/app-screens/plan-trip/stores/PlanTripStore'

/** A zone of a service in which the present search may end. */
export type ValidArea = { serviceId: string; areaId: string }

/** What the search for a place and the map tell each other. */
export class SearchScreenStoreClass {
  /** Null leaves all zones. */
  validAreaList: readonly ValidArea[] | null = null

  /**
   * Both ends of the trip as the search has them, while the rider looks for one on the map. Whoever goes
   * back from there finds the planned trip as it was.
   */
  draft: PartialPlanTripParams | null = null

  constructor() {
    makeAutoObservable(this, { validAreaList: observableRef, draft: observableRef })
  }

  /** Where the search and its map begin. */
  get ends(): PartialPlanTripParams {
    return this.draft ?? PlanTripStore.partialParams ?? {}
  }

  setDraft(draft: PartialPlanTripParams | null) {
    this.draft = draft
  }
}

export const SearchScreenStore = new SearchScreenStoreClass()
