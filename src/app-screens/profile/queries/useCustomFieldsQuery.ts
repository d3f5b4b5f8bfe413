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

type Extensions = Awaited<ReturnType<typeof getExtensions>>

/** What the organisation asks of riders beyond the platform's own fields of that kind of object. */
export const useCustomFieldsQuery = (type: NativeObjectType) =>
  useQuery({
    // One answer tells of all kinds.
    queryKey: [Resources.CustomFields],
    queryFn: getExtensions,
    select: (extensions) => pickFields(extensions, type),
    enabled: AuthenticatorHelper.isAuthenticated(),
    staleTime: StaleTime.LONG_TERM,
    ...untilAnswered(),
  })

async function getExtensions() {
  try {
    return await ApiClientBuilder.build().customSchemas.getNativeObjectExtensions()
  } catch (error) {
    Logger.error('Failed to get custom fields', { error })
    throw error
  }
}

const pickFields = (extensions: Extensions, type: NativeObjectType) =>
  (extensions[type]?.fields ?? []).filter(
    ({ status, riderInterfaceVisibility }) =>
      status === CustomFieldStatus.Active &&
      riderInterfaceVisibility !== CustomFieldVisibility.Hidden,
  )
