import { ApiClientBuilder } from '../clients/ApiClientBuilder'

const getTerms = (owner: { organizationId: string } | { mobileAppId: string }) =>
  ApiClientBuilder.build().public.getTerms(owner)

export const getOrganizationTerms = (organizationId: string) => getTerms({ organizationId })

export const getMobileAppTerms = (mobileAppId: string) => getTerms({ mobileAppId })
