/*
 * Builds typed calls to read, create, change and delete tip policies, with nothing beyond these
 * record methods.
 */
import { GenericResource } from '@quillon/http-client-utils/GenericResource'

import type { TipPolicy } from '../records/tip'

export class TipPolicyResource extends GenericResource {
  readonly get = this.buildGet<TipPolicy>()
  readonly list = this.buildList<TipPolicy>()
  readonly patch = this.buildPatch<TipPolicy>()
  readonly post = this.buildPost<TipPolicy>()
  readonly del = this.buildDel()
}
