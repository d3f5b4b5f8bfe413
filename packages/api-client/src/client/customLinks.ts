import { GenericResource } from '@quillon/http-client-utils/GenericResource'

import type { StoredRecord } from '../records/storedRecord'
import type { CustomLinkType } from '../vocabulary/customLink'

/** An entry that an organisation adds to the menu. */
export type CustomLinkOutput = Omit<StoredRecord, 'updatedAt'> & {
  name: string
  /** A web address, a phone number or an e-mail address, as `type` says. */
  value: string
  type: CustomLinkType
}

export class CustomLinkResource extends GenericResource {
  readonly get = this.buildGet<CustomLinkOutput>()
  readonly list = this.buildList<CustomLinkOutput>()
  readonly post = this.buildPost<CustomLinkOutput>()
  readonly patch = this.buildPatch<CustomLinkOutput>()
  readonly del = this.buildDel()
}
