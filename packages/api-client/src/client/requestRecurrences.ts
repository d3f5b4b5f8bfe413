import type { AxiosRequestConfig } from 'axios'

import type { RequestRecurrenceStatus } from '@quillon/domain-logic/recurrence'
import type { RequestIntentType } from '@quillon/domain-logic/request'
import type { TimeRuleDays } from '@quillon/domain-logic/timeRule'
import type { Point } from '@quillon/geometry/geoJson'
import { GenericResource } from '@quillon/http-client-utils/GenericResource'

import { bodyOf } from './bodyOf'
import type { RequestAccessibilityFeature, RequestRiderType } from '../records/party'
import type { StoredRecord } from '../records/storedRecord'

/** A trip that is booked anew for each of its days. */
export type NewRequestRecurrence = {
  riderId: string
  serviceId: string
  requestedPickupAddress: string
  requestedPickupLocation: Point
  requestedDropoffAddress: string
  requestedDropoffLocation: Point
  outboundTimeIntent: RequestIntentType
  /** Seconds after midnight in the organisation's time zone. */
  outboundTime: number
  riders: RequestRiderType[]
  paymentMethodId?: string | null
  accessibilityFeatures?: RequestAccessibilityFeature[]
  notes?: string | null
  requestMetadata?: Record<string, unknown>
  pickupNotes?: string | null
  dropoffNotes?: string | null
  /** YYYY-MM-DD, like the end. */
  startDate: string
  /** Null for a series without end. */
  endDate: string | null
  days: TimeRuleDays[]
}

export type RequestRecurrence = StoredRecord &
  NewRequestRecurrence & {
    /** The organisation can end a series at any time. */
    status: RequestRecurrenceStatus
  }

export class RequestRecurrenceResource extends GenericResource {
  readonly get = this.buildGet<RequestRecurrence>()
  readonly list = this.buildList<RequestRecurrence>()
  readonly post = this.buildPost<RequestRecurrence, NewRequestRecurrence>()
  readonly patch = this.buildPatch<RequestRecurrence>()

  async preview(body: NewRequestRecurrence, options?: AxiosRequestConfig): Promise<unknown> {
    return bodyOf(this.agent.post(this.path('preview'), body, options))
  }
}
