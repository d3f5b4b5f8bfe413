/*
 * Puts the service's API description together from its operations and schemas, which have their
 * own modules, and from shared parameters and security schemes. Two parameters are added after the
 * standard ones and would replace any of the same name; `Limit10` is a limit that has 10 both as
 * its maximum and as its default.
 */
import {
  describeService,
  int,
  listParameters,
  securitySchemes,
  sharedParameter,
  standardParameters,
} from '@quillon/service-descriptions/builders'

import { addTitles } from './description/addTitles'
import { operations } from './description/operations'
import { schemas } from './description/schemas'

/** The case-management service. */
export const OrviaSpec = describeService({
  info: { version: 'v1', title: 'Tavro Orvia API', description: '' },
  operations,
  // Passed as a function, so that `describeService` decides when the schemas are built; the titles
  // are added to what that call yields.
  schemas: () => addTitles(schemas()),
  parameters: {
    ...standardParameters,
    Limit10: sharedParameter('limit', int({ max: 10, default: 10 })),
    Search: listParameters.Search,
  },
  securitySchemes,
  tags: [
    { name: 'CaseStatus' },
    { name: 'CaseType' },
    { name: 'CaseTag' },
    { name: 'CaseTypeTag' },
    { name: 'CaseTypeObjectLink' },
    { name: 'Cases' },
    { name: 'Forms' },
    { name: 'FormContents' },
    { name: 'CaseForms' },
    { name: 'Letters' },
    { name: 'CaseLetters' },
    { name: 'Exports' },
    { name: 'Public' },
    { name: 'OrganizationGrants' },
    { name: 'NylasAuth' },
    { name: 'Appointments' },
    { name: 'AppointmentTypes' },
    { name: 'Translation' },
  ],
})
