import { makeAutoObservable } from 'mobx'

import { isKeptHost, validateHost } from './hostTrust'
import { Constants } from '../configuration/Constants'
import { isText, listOf } from '../persistence/savedValues'
import type { PersistedStore } from '../persistence/types'

/** The API host that is used before any organisation is chosen, and when a region's is unknown. */
export class HostStoreClass implements PersistedStore {
  readonly name = 'HostStore'
  readonly keptFields = { host: isKeptHost, possibleHosts: listOf(isText) }

  host = Constants.API_HOST
  /** Offered by the developers' host screen. */
  possibleHosts: string[] = Constants.PLATFORM_HOSTS ?? []

  constructor() {
    makeAutoObservable(this, { name: false, keptFields: false })
  }

  getHost() {
    return this.host
  }

  getPossibleHosts() {
    return this.possibleHosts
  }

  isDefaultHost(host: string) {
    return host.toLowerCase() === Constants.API_HOST
  }

  setHost(host: string) {
    this.host = validateHost(host)
    if (!this.possibleHosts.includes(this.host)) this.possibleHosts.push(this.host)
  }

  reset() {
    this.host = Constants.API_HOST
  }
}

export const HostStore = new HostStoreClass()
