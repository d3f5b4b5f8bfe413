import { queryOptions } from '@tanstack/react-query'

import { Resources } from '@quillon/api-client/vocabulary/resources'

import { ApiClientBuilder } from '../clients/ApiClientBuilder'
import { StaleTime } from '../queries/StaleTime'

export const APP_SETTINGS_QUERY_KEY = [Resources.Organizations, 'riderAppSettings'] as const

/** How an organisation wants the rider app to behave. */
export const riderAppSettingsQuery = (organizationId: string) =>
  queryOptions({
    queryKey: [APP_SETTINGS_QUERY_KEY, organizationId],
    queryFn: () => ApiClientBuilder.build().organizations.getRiderAppSettings(organizationId),
    staleTime: StaleTime.VERY_SHORT_TERM,
    refetchOnWindowFocus: false,
    // Whoever needs them asks until they are there.
    retry: false,
  })
