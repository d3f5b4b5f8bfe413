import { describeService, securitySchemes } from '../builders/document'
import { post } from '../builders/operations'
import { standardParameters } from '../builders/parameters'
import { closed, internal, list, open, uuid } from '../builders/schemas'
import { errorRecord } from '../common/errorRecord'

/** Raising an alert for an organisation and chosen users. */
export const AlertingSpec = describeService({
  info: {
    version: 'v1',
    title: 'Tavro Alerting API',
    description: 'Raises an alert for an organisation and chosen users of it.',
  },
  operations: [
    post('/alerts', 'POST-alerts', {
      summary: 'Raises an alert for the organisation, or for one or several of its users',
      internal,
      body: closed({
        'metadata*': open(),
        'organizationId*': uuid(),
        userId: uuid(),
        userIds: list(uuid()),
      }),
    }),
  ],
  schemas: { Error: errorRecord },
  parameters: standardParameters,
  securitySchemes,
})
