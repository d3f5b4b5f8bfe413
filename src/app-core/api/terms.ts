import { ApiClientBuilder } from '../clients/ApiClientBuilder'

export const getOrganizationTerms = (organizationId: string) =>
  ApiClientBuilder.build().public.getTerms({ organizationId })

export const getMobileAppTerms = (mobileAppId: string) =>
  ApiClientBuilder.build().public.getTerms({ mobileAppId })
