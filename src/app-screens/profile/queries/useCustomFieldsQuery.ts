import { useQuery } from '@tanstack/react-query'

import {
  CustomFieldStatus,
  CustomFieldVisibility,
  type NativeObjectType,
} from '@quillon/api-client/vocabulary/customField'
import { Resources } from '@quillon/api-client/vocabulary/resources'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { Logger } from '@/app-core/logging/Logger'
import { StaleTime } from '@/app-core/queries/StaleTime'
import { untilAnswered } from '@/app-core/queries/untilAnswered'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

/** What the organisation asks of riders beyond the platform's own fields of that kind of object. */
export const useCustomFieldsQuery = (type: NativeObjectType) =>
  useQuery({
    queryKey: [Resources.CustomFields, type],
    queryFn: () => getCustomFields(type),
    enabled: AuthenticatorHelper.isAuthenticated(),
    staleTime: StaleTime.LONG_TERM,
    ...untilAnswered(),
  })

async function getCustomFields(type: NativeObjectType) {
  try {
    const { customSchemas } = ApiClientBuilder.build()
    const extensions = await customSchemas.getNativeObjectExtensions()
    return (extensions[type]?.fields ?? []).filter(
      ({ status, riderInterfaceVisibility }) =>
        status === CustomFieldStatus.Active &&
        riderInterfaceVisibility !== CustomFieldVisibility.Hidden,
    )
  } catch (error) {
    Logger.error('Failed to get custom fields', { error })
    throw error
  }
}
