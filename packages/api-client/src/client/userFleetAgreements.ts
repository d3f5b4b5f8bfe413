/*
 * Records whether riders agreed to the terms of a fleet, and lets agreements be listed by user.
 * Single agreements go through the built methods, while deleteAll works on a fleet's agreements
 * together.
 */
import { GenericResource } from '@quillon/http-client-utils/GenericResource'
import type { ListQuery } from '@quillon/http-client-utils/listing'
import { pathTo } from '@quillon/http-client-utils/pathTo'

import type { FleetStub } from '../records/fleet'
import type { StoredRecord } from '../records/storedRecord'
import type { CreatedInterface } from '../vocabulary/createdInterface'

/** Whether a rider accepts the terms of an outside fleet. */
export type UserFleetAgreement = StoredRecord & {
  fleetStub: FleetStub
  userId: string
  agreed: boolean
  lastAskedTs: number
  creatorId: string | null
  createdInterface: CreatedInterface
}

/**
 * Names the fleet by fleetId, whereas the stored agreement answers with a fleetStub.
 */
export type NewUserFleetAgreement = {
  agreed: boolean
  fleetId: string
  userId: string
  createdInterface: CreatedInterface
}

export class UserFleetAgreementResource extends GenericResource {
  readonly get = this.buildGet<UserFleetAgreement>()
  readonly list = this.buildList<UserFleetAgreement, ListQuery & { userId?: string }>()
  readonly post = this.buildPost<UserFleetAgreement, NewUserFleetAgreement>()
  readonly del = this.buildDel()

  async deleteAll(fleetId: string): Promise<void> {
    // Built with pathTo because the path starts at the fleet: deleteAll('f1') deletes
    // fleets/f1/userFleetAgreements.
    await this.agent.delete(pathTo('fleets', fleetId, 'userFleetAgreements'))
  }

  async send(body: object): Promise<void> {
    // Here send is a path word, not an id.
    await this.agent.post(this.path('send'), body)
  }
}
