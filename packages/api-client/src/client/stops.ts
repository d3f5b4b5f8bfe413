import { GenericResource } from '@quillon/http-client-utils/GenericResource'
import type { ListQuery } from '@quillon/http-client-utils/listing'

import type { Stop } from '../records/stop'
import type { ServiceStatus, ServiceType } from '../vocabulary/service'

export type StopQuery = ListQuery & {
  /** The middle of the area to search, and how far it reaches. */
  searchAreaLatitude?: number
  searchAreaLongitude?: number
  searchAreaLatitudeDelta?: number
  searchAreaLongitudeDelta?: number
  serviceType?: ServiceType | ServiceType[]
  serviceStatus?: ServiceStatus
  serviceId?: string
  serviceIds?: string[]
  isVisibleToRiderApp?: boolean
  /** Leaves out stops that are kept for some groups of riders. */
  hideGroupRestrictedStops?: boolean
  minImportance?: number
  maxImportance?: number
  search?: string
}

export class StopResource extends GenericResource {
  readonly get = this.buildGet<Stop>()
  readonly list = this.buildList<Stop, StopQuery>()
  readonly post = this.buildPost<Stop>()
  readonly patch = this.buildPatch<Stop>()
  readonly del = this.buildDel()
}
