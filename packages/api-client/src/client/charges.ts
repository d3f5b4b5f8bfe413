import { GenericResource } from '@quillon/http-client-utils/GenericResource'
import type { ListQuery } from '@quillon/http-client-utils/listing'

import type { Charge } from '../records/charge'

/** What pays for a purchase: a charge already made, or a saved method that the platform charges. */
export type PaymentReference = { chargeId: string } | { paymentMethodId: string | null }

export type NewCharge = Pick<Charge, 'amount' | 'currency' | 'paymentMethodId'>

export class ChargeResource extends GenericResource {
  readonly get = this.buildGet<Charge>()
  readonly list = this.buildList<Charge, ListQuery & { userId?: string }>()
  readonly patch = this.buildPatch<Charge>()
  readonly post = this.buildPost<Charge, NewCharge>()
}
