import { pathTo } from '@quillon/http-client-utils/pathTo'

import { bodyOf } from './bodyOf'
import { defineOperations } from './defineResource'
import { globalRoutes } from './operatorRoutes'
import type { GlobalMobileApp } from '../records/mobileApp'

/** What is the same in all regions. */
export class GlobalResource extends defineOperations(globalRoutes) {
  /** The app and the organisations that it serves; needs no token. */
  async getGlobalApp(mobileAppId: string): Promise<GlobalMobileApp> {
    return bodyOf(this.agent.get(pathTo('global/mobileApps', mobileAppId)))
  }

  async listGlobalAppClientIds(params: object = {}): Promise<unknown> {
    return this.listGlobalApps({ ...params, fields: 'clientId' })
  }
}
