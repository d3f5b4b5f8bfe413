/*
 * Books, changes, cancels and follows ride requests. The types describe what is sent and answered;
 * the built methods use them for the record itself, requestRoutes adds further operations, and the
 * methods written out here address what lies beneath one request, such as its tip or vehicle
 * location. A booking starts from an estimate's id, and a change of party can be priced with
 * createFareEstimate before patch applies it.
 */
import type { Point } from '@quillon/geometry/geoJson'
import type { ListQuery } from '@quillon/http-client-utils/listing'

import { bodyOf } from './bodyOf'
import type { PaymentReference } from './charges'
import { defineResource } from './defineResource'
import { requestRoutes } from './operatorRoutes'
import type { FareRedemptionStub, FareStub } from '../records/fare'
import type { RequestAccessibilityFeature, RequestRiderType } from '../records/party'
import type { CancellationDetails, Request } from '../records/request'
import type { Tip } from '../records/tip'
import type {
  RequestCancellationFault,
  RequestCancellationReason,
  RequestCancelledBy,
} from '../vocabulary/cancellation'
import type { Stopover } from '../vocabulary/stopoverSchema'

export type RequestQuery = ListQuery & {
  /** Several statuses are given as a list, or joined with "|". */
  status?: string | string[]
  isPartOfJourney?: boolean
}

/**
 * originalRequestedTs must be present even when it is null, whereas a field marked optional may be
 * left out. The intersection adds the payment fields to the same flat body.
 */
export type NewRequest = {
  riderId: string
  estimateId: string
  /** The pickup or drop-off time asked for; null for the next ride. */
  originalRequestedTs: number | null
  requestedPickupAddress: string
  requestedPickupLocation: Point
  requestedDropoffAddress: string
  requestedDropoffLocation: Point
  riders: RequestRiderType[]
  accessibilityFeatures: RequestAccessibilityFeature[]
  paymentMethodTypeId?: string
  notes?: string
  metadata: Record<string, unknown>
  lockedToDutyId?: string | null
  pickupNotes?: string
  dropoffNotes?: string
} & PaymentReference

/** The new party, either its riders or its needs. */
export type PartyChange =
  { riders: RequestRiderType[] } | { accessibilityFeatures: RequestAccessibilityFeature[] }

/** A change that costs more comes with its payment. */
export type RequestChange = PartyChange & Partial<PaymentReference>

export type RequestCancellation = {
  cancelledBy: RequestCancelledBy
  fault?: RequestCancellationFault
  reason: RequestCancellationReason
  notes?: string | null
}

/**
 * Answered by createFareEstimate, so the caller can see whether patch will need payment fields as
 * well.
 */
export type ChangedFare = {
  fare: FareStub
  fareRedemptions?: FareRedemptionStub[]
  /** The fare as a whole is to be paid again. */
  requiresNewCharge: boolean
}

/**
 * location can be null while locationUpdatedTs is still a number, so check the location itself
 * before using it.
 */
export type RequestVehicleLocation = {
  location: Point | null
  locationUpdatedTs: number
  /** Degrees clockwise from north. */
  bearing?: number | null
  isDriverOnBreak: boolean
}

/**
 * Either polyline can be null independently of the other, so handle each leg by itself.
 */
export type RequestRoute = {
  /** Encoded polylines. */
  polylines: { routeToPickup: string | null; routeToDropoff: string | null }
  stopovers: Stopover[]
}

export class RequestResource extends defineResource([], requestRoutes) {
  readonly get = this.buildGet<Request>()
  readonly list = this.buildList<Request, RequestQuery>()
  readonly post = this.buildPost<Request, NewRequest>()
  /**
   * The body type takes a party change with optional payment; metadata has its own call,
   * patchMetadata.
   */
  readonly patch = this.buildPatch<Request, RequestChange>()

  async cancel(id: string, cancellation: RequestCancellation): Promise<CancellationDetails> {
    // Answers the cancellation details, not the updated request.
    return bodyOf(this.agent.post(this.path(id, 'cancellation'), cancellation))
  }

  /** What the ride would cost with another party. */
  async createFareEstimate(id: string, change: PartyChange): Promise<ChangedFare> {
    return bodyOf(this.agent.post(this.path(id, 'fareEstimate'), change))
  }

  async getVehicleLocation(id: string): Promise<RequestVehicleLocation> {
    return bodyOf(this.agent.get(this.path(id, 'vehicleLocation')))
  }

  async getCurrentRoute(id: string): Promise<RequestRoute> {
    return bodyOf(this.agent.get(this.path(id, 'currentRoute')))
  }

  /** Fails with status 404 when the ride has no tip. */
  async getTip(id: string): Promise<Tip> {
    // The 404 arrives as a rejected promise, so callers must catch it to treat a missing tip as a
    // normal case.
    return bodyOf(this.agent.get(this.path(id, 'tip')))
  }

  async postTip(id: string, tip: Tip): Promise<Tip> {
    return bodyOf(this.agent.post(this.path(id, 'tip'), tip))
  }

  /**
   * Without a body an empty object is posted, so forceMatch('r1') is a complete call.
   */
  async forceMatch(id: string, body: object = {}): Promise<unknown> {
    return bodyOf(this.agent.post(this.path(id, 'forceMatch'), body))
  }

  /**
   * Picking metadata out of the argument lets a caller pass a whole request without sending its
   * other fields.
   */
  async patchMetadata(id: string, { metadata }: Pick<Request, 'metadata'>): Promise<void> {
    await this.agent.patch(this.path(id, 'metadata'), { metadata })
  }

  async bulkDelete(ids: string[]): Promise<unknown> {
    // delete takes its options as the second argument, so the ids must sit under data to become
    // the body; passed directly they would be read as options.
    return bodyOf(this.agent.delete(this.resource, { data: { ids } }))
  }
}
