import {
  DatasetResource,
  GraphBuildResource,
  GraphResource,
  OrganizationGraphResource,
} from './resources/graphs'
import { TransitClient } from './TransitClient'

/** The transit-data service for administrators: datasets, and the graphs built from them. */
export class SuperAdminGtfsClient extends TransitClient {
  readonly datasets = new DatasetResource(this.agent)
  readonly graphs = new GraphResource(this.agent)
  readonly graphBuilds = new GraphBuildResource(this.agent)
  readonly organizationGraphs = new OrganizationGraphResource(this.agent)
}
