/*
 * Binds the four request builders inherited from `GenericResource` to `Vehicle`, so reads and
 * writes share one record type.
 */
import { GenericResource } from '@quillon/http-client-utils/GenericResource'

import type { Vehicle } from '../records/vehicle'

export class VehicleResource extends GenericResource {
  readonly get = this.buildGet<Vehicle>()
  readonly list = this.buildList<Vehicle>()
  readonly patch = this.buildPatch<Vehicle>()
  readonly post = this.buildPost<Vehicle>()
}
