/*
 * Builds typed calls to read promo allocations and add new ones.
 */
import { GenericResource } from '@quillon/http-client-utils/GenericResource'

import type { PromoAllocation } from '../records/promo'

/** The promotions that riders hold. */
export class PromoAllocationResource extends GenericResource {
  readonly get = this.buildGet<PromoAllocation>()
  readonly list = this.buildList<PromoAllocation>()
  /**
   * The body names a user and a code, not an allocation.
   */
  readonly post = this.buildPost<PromoAllocation, { userId: string; code: string }>()
}
