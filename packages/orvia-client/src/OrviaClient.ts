/*
 * Joins the service's resources into one client, with a member for each entry of the map. Most
 * entries pair a path from `Resources` with a resource class by means of `at`; four are functions
 * that build their resource from the agent alone. The class body is empty because everything,
 * `build` included, comes from the base that `defineClient` returns. The keys are what callers
 * write, as in `client.caseTags.list(...)`, so renaming one breaks them even if its path stays.
 */
import { at, defineClient } from '@quillon/api-client/client/defineClient'

import {
  AppointmentResource,
  AppointmentTypeResource,
  NylasAdminGrantResource,
  NylasAuthResource,
  NylasOrganizationGrantResource,
} from './client/appointments'
import { CaseResource, CaseTagResource } from './client/cases'
import {
  CaseStatusResource,
  CaseTypeObjectLinkResource,
  CaseTypeResource,
  CaseTypeTagResource,
  CaseTypeTemplateResource,
} from './client/caseTypes'
import { CaseFormResource, FormContentResource, FormResource, PublicResource } from './client/forms'
import { CaseLetterResource, LetterResource } from './client/letters'
import { OrviaMetricsResource } from './client/metrics'
import { TranslationResource } from './client/translation'
import { Resources } from './vocabulary/resources'

/** The case-management service, which stands beside the platform on the organisation's host. */
export class OrviaClient extends defineClient({
  appointments: at(Resources.Appointments, AppointmentResource),
  appointmentTypes: at(Resources.AppointmentTypes, AppointmentTypeResource),
  caseForms: at(Resources.CaseForms, CaseFormResource),
  caseLetters: at(Resources.CaseLetters, CaseLetterResource),
  cases: at(Resources.Cases, CaseResource),
  caseStatuses: at(Resources.CaseStatuses, CaseStatusResource),
  caseTags: at(Resources.CaseTags, CaseTagResource),
  caseTypeObjectLinks: at(Resources.CaseTypeObjectLinks, CaseTypeObjectLinkResource),
  caseTypes: at(Resources.CaseTypes, CaseTypeResource),
  caseTypeTags: at(Resources.CaseTypeTags, CaseTypeTagResource),
  // No path is passed here, so it has to come from the resource class itself; requests go to
  // addresses such as "caseTypeTemplates/incident/activate".
  caseTypeTemplates: (agent) => new CaseTypeTemplateResource(agent),
  metrics: at(Resources.OrviaMetrics, OrviaMetricsResource),
  formContents: at(Resources.FormContents, FormContentResource),
  forms: at(Resources.Forms, FormResource),
  letters: at(Resources.Letters, LetterResource),
  nylasAdminGrants: at(Resources.NylasAdminGrants, NylasAdminGrantResource),
  // Gets the agent alone, unlike the two grant resources around it, which are bound to a path.
  nylasAuth: (agent) => new NylasAuthResource(agent),
  nylasOrganizationGrants: at(Resources.NylasOrganizationGrants, NylasOrganizationGrantResource),
  // A reserved word may name a member, so `client.public` works, but a variable taken from it
  // needs another name.
  public: (agent) => new PublicResource(agent),
  translation: (agent) => new TranslationResource(agent),
}) {}
