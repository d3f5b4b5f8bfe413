import { describeService, securitySchemes } from '../builders/document'
import { get, post, tagged } from '../builders/operations'
import { standardParameters } from '../builders/parameters'
import { bool, list, open, str } from '../builders/schemas'
import { errorRecord } from '../common/errorRecord'

/** Scanning a file for viruses. */
export const AntivirusSpec = describeService({
  info: { version: 'v1', title: 'Tavro Antivirus API', description: '' },
  operations: tagged('Antivirus', [
    post('/antivirus/scan', 'POST-antivirus-scan', {
      200: open({ filename: str(), isInfected: bool(), viruses: list(str()), error: str() }),
    }),
    get('/antivirus/version', 'GET-antivirus-version', {
      200: open({
        clamAV_version: str(),
        local_db_version: str(),
        remote_db_version: str(),
        is_db_up_to_date: bool(),
        error: str(),
      }),
    }),
  ]),
  schemas: { Error: errorRecord },
  parameters: standardParameters,
  securitySchemes,
  tags: [{ name: 'Antivirus' }],
})
