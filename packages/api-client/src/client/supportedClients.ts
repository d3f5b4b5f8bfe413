import { GenericResource } from '@quillon/http-client-utils/GenericResource'

import { bodyOf } from './bodyOf'
import type { ClientType } from '../vocabulary/user'

export class SupportedClientsResource extends GenericResource {
  /** The oldest version that the platform still works with. */
  async get(clientType: ClientType): Promise<{ minVersion: string }> {
    return bodyOf(this.agent.get(this.path(clientType)))
  }
}
