import { bodyOf } from './bodyOf'
import { defineOperations } from './defineResource'
import type { BookingOptions } from '../records/bookingOption'
import type { EstimateOutput, EstimateService } from '../records/estimate'
import type { CreatedInterface } from '../vocabulary/createdInterface'

/** Who travels, as the queries for estimates and journeys tell it. */
export type PartyQuery = {
  riderId: string
  createdInterface: CreatedInterface
  paymentMethodTypeId?: string
  numRiders: number
  /** JSON texts of one `{ type, count }` each; kinds that nobody belongs to are left out. */
  'riders[]'?: string[]
  'accessibilityFeatures[]'?: string[]
}

export type EstimateQuery = PartyQuery & {
  requestedPickupAddress: string
  requestedPickupLatitude: number
  requestedPickupLongitude: number
  requestedDropoffAddress: string
  requestedDropoffLatitude: number
  requestedDropoffLongitude: number
}

/** Without a time, the next ride is looked for. */
export type BookingOptionsQuery = EstimateQuery & {
  serviceId: string
  deepSearch?: boolean
  requestedPickupTs?: number
  requestedDropoffTs?: number
}

export class EstimateResource extends defineOperations() {
  /** The services that can carry the trip. */
  async getServices(params: EstimateQuery): Promise<{ services: EstimateService[] }> {
    return bodyOf(this.agent.get('estimates/services', { params }))
  }

  /** What one service offers around the time asked for. */
  async getBookingOptions(
    params: BookingOptionsQuery,
    signal?: AbortSignal,
  ): Promise<BookingOptions> {
    return bodyOf(this.agent.get('estimates/bookingOptions', { params, signal }))
  }

  async getNextAvailable(
    params: BookingOptionsQuery,
    signal?: AbortSignal,
  ): Promise<EstimateOutput> {
    return bodyOf(this.agent.get('estimates/nextAvailable', { params, signal }))
  }

  async getScheduled(params: BookingOptionsQuery, signal?: AbortSignal): Promise<EstimateOutput> {
    return bodyOf(this.agent.get('estimates/request', { params, signal }))
  }
}
