/*
 * Finds ways to make a trip, then stores and follows the journey chosen. `JourneyOptionsResource`
 * searches with a party, a time and two points; `JourneyResource` posts the journey with its legs
 * and later reads, lists or cancels it.
 */
import { GenericResource } from '@quillon/http-client-utils/GenericResource'
import type { ListQuery, ListResponse } from '@quillon/http-client-utils/listing'

import { bodyOf } from './bodyOf'
import { defineOperations } from './defineResource'
import type { PartyQuery } from './estimates'
import type { MultimodalJourney, MultimodalJourneySummary } from '../records/journey'
import type { JourneyLeg } from '../records/journeyLeg'
import type { JourneyOption } from '../records/journeyOption'
import type { RequestCancelledBy } from '../vocabulary/cancellation'
import type { ListJourneyType } from '../vocabulary/journey'

export type JourneyOptionsQuery = PartyQuery & {
  /** When the rider leaves, or arrives with `arriveBy`. */
  ts: number
  arriveBy: boolean
  startLatitude: number
  startLongitude: number
  endLatitude: number
  endLongitude: number
}

/**
 * `list` is written by hand so that it can take an abort signal, which lets a caller drop a search
 * that a newer one replaces.
 */
export class JourneyOptionsResource extends defineOperations({
  fracTest: 'POST journeyOptions/fracTest',
}) {
  async list(
    params: JourneyOptionsQuery,
    signal?: AbortSignal,
  ): Promise<{ data: JourneyOption[] }> {
    return bodyOf(this.agent.get('journeyOptions', { params, signal }))
  }
}

export type JourneyQuery = ListQuery & {
  riderId?: string
  /** Of an on-demand leg. */
  requestId?: string
  listType?: ListJourneyType
}

/** An on-demand leg names its estimate and, once paid for, its charge. */
export type NewJourneyLeg = JourneyLeg & {
  riderId?: string
  chargeId?: string
  directionId?: string
}

/**
 * `legs` is omitted before being added again, because intersecting the two would demand both leg
 * types at once. The id, timestamps and cancellation fields aren't accepted from the caller.
 */
export type NewJourney = Omit<
  MultimodalJourney,
  'id' | 'createdAt' | 'updatedAt' | 'cancelledTs' | 'cancelledBy' | 'cancellationReason' | 'legs'
> & { legs: NewJourneyLeg[] }

export type JourneyCancellation = { cancelledBy: RequestCancelledBy; cancellationReason: string }

/**
 * The patch body is typed as a cancellation, so other edits to a journey don't type-check here.
 */
export class JourneyResource extends GenericResource {
  readonly get = this.buildGet<MultimodalJourney>()
  readonly list = this.buildList<MultimodalJourneySummary, JourneyQuery>()
  readonly post = this.buildPost<MultimodalJourney, NewJourney>()
  readonly patch = this.buildPatch<MultimodalJourney, JourneyCancellation>()

  /**
   * Gives full journeys, whereas `list` gives summaries.
   */
  async listActiveJourneys(params: JourneyQuery): Promise<ListResponse<MultimodalJourney>> {
    return bodyOf(this.agent.get(this.path('active'), { params }))
  }
}
