import AsyncLock from 'async-lock'
import { makeAutoObservable, observableRef } from 'mobx'

import type { NewJourney } from '@quillon/api-client/client/journeys'
import type { MultimodalJourney } from '@quillon/api-client/records/journey'
import { OrderDirection } from '@quillon/http-client-utils/OrderDirection'
import { Time } from '@quillon/time/Time'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { Logger } from '@/app-core/logging/Logger'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { noteSession } from '@/app-core/session/noteSession'

import { isActiveJourney } from '../rules/activeJourney'

/** The rider's journey of several legs that is under way or about to begin. */
export class JourneyStoreClass {
  readonly name = 'JourneyStore'
  activeJourney: MultimodalJourney | undefined = undefined
  readonly operationLock = new AsyncLock()

  constructor() {
    makeAutoObservable(this, {
      name: false,
      activeJourney: observableRef,
      operationLock: false,
    })
  }

  /** What `RequestStore` tells of a ride under this name, of a journey. */
  isActiveRequest(journey: MultimodalJourney): boolean {
    return isActiveJourney(journey, Time.getNowTs())
  }

  /** Of several, the one that starts last. */
  async fetchCurrentlyActiveJourney(riderId: string): Promise<MultimodalJourney | undefined> {
    const query = {
      riderId,
      orderBy: 'scheduledStartTs',
      orderDirection: OrderDirection.Descending,
    } as const
    const { data } = await ApiClientBuilder.build().journeyResource.listActiveJourneys(query)
    return data[0]
  }

  async refreshActiveJourney(riderId: string | null | undefined): Promise<void> {
    const isSameSession = noteSession()
    await this.runInLock(async () => {
      if (!AuthenticatorHelper.userOrgToken || !riderId) return
      const journey = await this.fetchCurrentlyActiveJourney(riderId)
      if (isSameSession()) this.setActiveJourney(journey)
    }, 'activeJourney')
  }

  /** Nobody waits for what follows: a journey that the platform has accepted is booked. */
  async createJourney(body: NewJourney): Promise<MultimodalJourney> {
    const journey = await ApiClientBuilder.build().journeyResource.post(body)
    void this.refreshJourneyData()
    return journey
  }

  /** Never fails: the journey then stays as it was. */
  async refreshJourneyData(): Promise<void> {
    const { userOrgToken, userId, rider } = AuthenticatorHelper
    if (!userOrgToken) return
    const activeJourneyId = this.activeJourney?.id
    try {
      await this.refreshActiveJourney(userId ?? rider?.id)
    } catch (error) {
      Logger.error('Failed to refresh journey data', { error, extra: { activeJourneyId } })
    }
  }

  setActiveJourney(journey: MultimodalJourney | undefined) {
    this.activeJourney = journey
  }

  runInLock<Result>(operation: () => Promise<Result>, key: string): Promise<Result> {
    return this.operationLock.acquire(`JourneyStore-${key}`, operation)
  }

  clear() {
    this.activeJourney = undefined
  }
}

export const JourneyStore = new JourneyStoreClass()
