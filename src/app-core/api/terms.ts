import { ApiClientBuilder } from '../clients/ApiClientBuilder'
import { readSeconds } from '../clients/timeouts'

const getTerms = (owner: { organizationId: string } | { mobileAppId: string }) =>
  ApiClientBuilder.build({ timeoutSeconds: readSeconds }).public.getTerms(owner)

export const getOrganizationTerms = (organizationId: string) => getTerms({ organizationId })

export const getMobileAppTerms = (mobileAppId: string) => getTerms({ mobileAppId })
