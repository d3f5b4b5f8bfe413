import { describeService, securitySchemes } from '../builders/document'
import { get, tagged } from '../builders/operations'
import { standardParameters } from '../builders/parameters'
import { any, internal } from '../builders/schemas'
import { errorRecord } from '../common/errorRecord'

/** A template for further services. */
export const ExampleSpec = describeService({
  info: { version: 'v1', title: 'Tavro Example API', description: '' },
  operations: tagged('Activities', [
    get('/example', 'GET-example', { internal, tags: ['Events'], 200: any() }),
  ]),
  schemas: { Error: errorRecord },
  parameters: standardParameters,
  securitySchemes,
  tags: [],
})
