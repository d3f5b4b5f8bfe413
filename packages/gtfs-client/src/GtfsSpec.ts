import {
  describeService,
  listParameters,
  securitySchemes,
  standardParameters,
} from '@quillon/service-descriptions/builders'

import { operations } from './description/operations'
import { schemas } from './description/schemas'

const { Authorization } = securitySchemes

/** The transit-data service, with what the clients here don't ask of it. */
export const GtfsSpec = describeService({
  info: { version: 'v1', title: 'Tavro GTFS API', description: '' },
  operations,
  schemas,
  parameters: { Search: listParameters.Search, ...standardParameters },
  securitySchemes: { Authorization },
})
