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

/** A journey of several legs that is under way or about to begin: the rider's, or one for somebody else. */
export class JourneyStoreClass {
  readonly name = 'JourneyStore'
  activeJourney: MultimodalJourney | undefined = undefined
  readonly operationLock = new AsyncLock()
  /** For whom else a journey was booked last, until it is over. */
  private otherRiderId?: string

  constructor() {
    makeAutoObservable<this, 'otherRiderId'>(this, {
      name: false,
      activeJourney: observableRef,
      operationLock: false,
      otherRiderId: false,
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

  /** What home follows: who has booked for somebody else wants to see that one off, too. */
  async fetchFollowedJourney(riderId: string): Promise<MultimodalJourney | undefined> {
    const { otherRiderId } = this
    const own = this.fetchCurrentlyActiveJourney(riderId)
    if (!otherRiderId || otherRiderId === riderId) return own
    const other = this.fetchCurrentlyActiveJourney(otherRiderId)
    const journeys = (await Promise.all([own, other])).flatMap((journey) => journey ?? [])
    if (!(await other) && this.otherRiderId === otherRiderId) this.otherRiderId = undefined
    return journeys.sort((a, b) => getStartTs(b) - getStartTs(a))[0]
  }

  async refreshActiveJourney(riderId: string | null | undefined): Promise<void> {
    const isSameSession = noteSession()
    await this.runInLock(async () => {
      if (!AuthenticatorHelper.userOrgToken || !riderId) return
      const journey = await this.fetchFollowedJourney(riderId)
      if (isSameSession()) this.setActiveJourney(journey)
    }, 'activeJourney')
  }

  /** Nobody waits for what follows: a journey that the platform has accepted is booked. */
  async createJourney(body: NewJourney): Promise<MultimodalJourney> {
    const isSameSession = noteSession()
    const journey = await ApiClientBuilder.build().journeyResource.post(body)
    if (isSameSession()) this.follow(journey)
    return journey
  }

  /** Looks at once for a journey that was just booked, for whomever. */
  follow({ riderId }: Pick<MultimodalJourney, 'riderId'>) {
    this.otherRiderId = riderId
    void this.refreshJourneyData()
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
    this.otherRiderId = undefined
  }
}

const getStartTs = ({ scheduledStartTs, initialScheduledStartTs }: MultimodalJourney) =>
  scheduledStartTs ?? initialScheduledStartTs

export const JourneyStore = new JourneyStoreClass()
