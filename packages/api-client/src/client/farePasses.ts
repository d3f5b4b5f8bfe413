/*
 * Typed calls for fare passes and for the allocations that tie a pass to a user. A pass is created
 * through one resource and bought through the other, whose `post` takes a purchase and answers
 * with an allocation.
 */
import { GenericResource } from '@quillon/http-client-utils/GenericResource'
import type { ListQuery } from '@quillon/http-client-utils/listing'

import type { PaymentReference } from './charges'
import type { FarePass, FarePassAllocation } from '../records/farePass'
import type { CreatedInterface } from '../vocabulary/createdInterface'
import type { FarePassStatus } from '../vocabulary/farePass'

/**
 * Both filters are optional and add to the usual list parameters.
 */
export type FarePassQuery = ListQuery & {
  status?: FarePassStatus
  availableToInterfaces?: CreatedInterface[]
}

export class FarePassResource extends GenericResource {
  readonly get = this.buildGet<FarePass>()
  readonly list = this.buildList<FarePass, FarePassQuery>()
  readonly patch = this.buildPatch<FarePass>()
  readonly post = this.buildPost<FarePass>()
}

/**
 * The intersection puts the payment reference in the same body as the pass and its buyer.
 */
export type FarePassPurchase = {
  farePassId: string
  userId: string
  createdInterface: CreatedInterface
} & PaymentReference

/** The passes that riders hold. */
export class FarePassAllocationResource extends GenericResource {
  readonly get = this.buildGet<FarePassAllocation>()
  readonly list = this.buildList<FarePassAllocation, ListQuery & { userId?: string }>()
  readonly patch = this.buildPatch<FarePassAllocation>()
  readonly post = this.buildPost<FarePassAllocation, FarePassPurchase>()
}
