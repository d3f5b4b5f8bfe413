import { makeAutoObservable, observable } from 'mobx'

import type { Tip } from '@quillon/api-client/records/tip'
import { isHttpErrorInRange } from '@quillon/http-client-utils/HttpClientError'

import { createTip, retrieveTip } from '@/app-core/api/tips'
import { doOnce } from '@/app-core/clients/doOnce'
import { busySeconds } from '@/app-core/clients/timeouts'
import { Logger } from '@/app-core/logging/Logger'
import { noteSession } from '@/app-core/session/noteSession'

const notFound = { min: 404, max: 404 }

/** What the rider has given the drivers, by ride. */
export class TipStoreClass {
  readonly name = 'TipStore'
  /** Null: there is none. Without an entry, nobody knows. */
  readonly requestTipsMap = observable.map<string, Tip | null>({}, { deep: false })

  constructor() {
    makeAutoObservable(this, { name: false, requestTipsMap: false })
  }

  getTipFromMap(requestId: string): Tip | null | undefined {
    return this.requestTipsMap.get(requestId)
  }

  /** Null also when it can't be told; `getTipFromMap` tells the two apart. */
  async getTipResponse(requestId: string): Promise<Tip | null> {
    const known = this.getTipFromMap(requestId)
    if (known) return known
    const isSameSession = noteSession()
    try {
      const tip = await findTip(requestId)
      if (isSameSession()) this.updateRequestTipsMap(requestId, tip)
      return tip
    } catch (error) {
      Logger.error('Failed to get tip response', { error, extra: { requestId } })
      return null
    }
  }

  /** A ride is tipped once. */
  async createTip(requestId: string, tip: Tip): Promise<Tip> {
    const given = await doOnce(`tip ${requestId}`, {
      send: () => createTip(requestId, tip, { timeoutSeconds: busySeconds }),
      look: async () => (await findTip(requestId)) ?? undefined,
    })
    this.updateRequestTipsMap(requestId, given)
    return given
  }

  updateRequestTipsMap(requestId: string, tip: Tip | null) {
    this.requestTipsMap.set(requestId, tip)
  }

  clear() {
    this.requestTipsMap.clear()
  }
}

async function findTip(requestId: string): Promise<Tip | null> {
  try {
    return await retrieveTip(requestId)
  } catch (error) {
    if (isHttpErrorInRange(error, notFound)) return null
    throw error
  }
}

export const TipStore = new TipStoreClass()
