import { describeService, securitySchemes } from '../builders/document'
import { empty, post } from '../builders/operations'
import { standardParameters } from '../builders/parameters'
import { choice, closed, list, open, str } from '../builders/schemas'
import { errorRecord } from '../common/errorRecord'

/** Sending e-mails and text messages; the service is deprecated. */
export const CommunicationSpecDeprecated = describeService({
  info: { version: 'v1', title: 'Tavro Communication API', description: '' },
  operations: [
    post('/emails', 'POST-email', {
      body: closed({
        'to*': str(),
        'subject*': str(),
        text: str(),
        html: str(),
        from: open({ name: str() }),
        replyTo: str(),
        attachments: list('EmailAttachment', { max: 10 }, 'each of at most 20 MB'),
      }),
      200: empty,
    }),
    post('/sms', 'POST-sms', {
      body: closed({ 'phoneNumber*': str(), 'message*': str() }),
      200: empty,
    }),
  ],
  schemas: {
    Error: errorRecord,
    EmailAttachment: closed(
      {
        'content*': str("the file's content in Base64"),
        'filename*': str(
          'the file name with its extension, one of pdf, csv, txt, jpg, jpeg, png, xls, xlsx',
        ),
        'type*': str('the MIME type'),
        disposition: choice(['attachment', 'inline'], { default: 'attachment' }),
      },
      { title: 'Email Attachment' },
    ),
  },
  parameters: standardParameters,
  securitySchemes,
})
