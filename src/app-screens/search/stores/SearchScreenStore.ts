import { makeAutoObservable, observableRef } from 'mobx'

/** A zone of a service in which the present search may end. */
export type ValidArea = { serviceId: string; areaId: string }

/** What the search for a place tells the map around it. */
export class SearchScreenStoreClass {
  /** Null leaves all zones. */
  validAreaList: readonly ValidArea[] | null = null

  constructor() {
    makeAutoObservable(this, { validAreaList: observableRef })
  }
}

export const SearchScreenStore = new SearchScreenStoreClass()
