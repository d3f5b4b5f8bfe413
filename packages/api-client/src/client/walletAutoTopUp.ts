/*
 * Builds typed create, change and delete calls for wallet auto top-ups on the inherited builders.
 */
import { GenericResource } from '@quillon/http-client-utils/GenericResource'

import type { WalletAutoTopUp } from '../records/wallet'

export type AutoTopUpSettings = Pick<
  WalletAutoTopUp,
  'paymentMethodId' | 'amount' | 'triggerAmount' | 'hasRiderAgreed' | 'createdInterface'
>

export class WalletAutoTopUpResource extends GenericResource {
  /**
   * Creation names the user beside the settings; the patch type has no `userId`.
   */
  readonly post = this.buildPost<WalletAutoTopUp, AutoTopUpSettings & { userId: string }>()
  readonly patch = this.buildPatch<WalletAutoTopUp, AutoTopUpSettings>()
  readonly delete = this.buildDel()
}
