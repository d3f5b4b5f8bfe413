import { makeAutoObservable, observable } from 'mobx'

import type { Tip } from '@quillon/api-client/records/tip'
import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'
import { isHttpErrorInRange } from '@quillon/http-client-utils/HttpClientError'

import { ApiClientBuilder, type ApiClient } from '@/app-core/clients/ApiClientBuilder'
import { doOnce } from '@/app-core/clients/doOnce'
import { Logger } from '@/app-core/logging/Logger'
import { noteSession } from '@/app-core/session/noteSession'
import { refreshAfterRideChange } from '@/app-screens/booked-trips/stores/refreshAfterRideChange'
import { PaymentFlowHelper } from '@/app-screens/payments/stores/PaymentFlowHelper'

const notFound = { min: 404, max: 404 }

/** What the rider has given the drivers, by ride. */
export class TipStoreClass {
  readonly name = 'TipStore'
  /** Null: there is none. Without an entry, nobody knows. */
  readonly requestTipsMap = observable.map<string, Tip | null>({}, { deep: false })

  /** Riders are asked by themselves once: home is drawn anew each time that they come back to it. */
  readonly ridesAskedAbout = new Set<string>()

  constructor() {
    makeAutoObservable(this, { name: false, requestTipsMap: false, ridesAskedAbout: false })
  }

  getTipFromMap(requestId: string): Tip | null | undefined {
    return this.requestTipsMap.get(requestId)
  }

  /** Null: there is none. Fails when nobody can tell. */
  async getTipResponse(requestId: string): Promise<Tip | null> {
    const known = this.getTipFromMap(requestId)
    if (known) return known
    const isSameSession = noteSession()
    try {
      const read = ApiClientBuilder.build()
      const tip = await findTip(read, requestId)
      if (isSameSession()) this.updateRequestTipsMap(requestId, tip)
      return tip
    } catch (error) {
      Logger.error('Failed to get tip response', { error, extra: { requestId } })
      throw error
    }
  }

  /** A ride is tipped once. */
  async createTip(requestId: string, tip: Tip): Promise<Tip> {
    return doOnce({
      name: `tip ${requestId}`,
      wish: tip,
      isWanted: ({ amount, currency }) => amount === tip.amount && currency === tip.currency,
      takesMoney: true,
      pay: tip.amount ? PaymentFlowHelper.purchaseDirectly : undefined,
      send: ({ requests }) => requests.postTip(requestId, tip),
      find: async (read) => (await findTip(read, requestId)) ?? undefined,
      describe: ({ amount, currency }) => CurrencyHelper.format(amount, currency),
      onEffect: (given) => {
        this.updateRequestTipsMap(requestId, given)
        void refreshAfterRideChange()
      },
    })
  }

  updateRequestTipsMap(requestId: string, tip: Tip | null) {
    this.requestTipsMap.set(requestId, tip)
  }

  clear() {
    this.requestTipsMap.clear()
    this.ridesAskedAbout.clear()
  }
}

async function findTip({ requests }: ApiClient, requestId: string): Promise<Tip | null> {
  try {
    return await requests.getTip(requestId)
  } catch (error) {
    if (isHttpErrorInRange(error, notFound)) return null
    throw error
  }
}

export const TipStore = new TipStoreClass()
