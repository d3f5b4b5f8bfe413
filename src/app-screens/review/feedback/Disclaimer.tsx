import { useObserverSelector } from '@/app-core/observing/useObserverSelector'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { useGetAppSettings } from '@/app-core/session/useGetAppSettings'
import { Text } from '@/design-system/text/Text'

import { getReviewLanguages } from '../queries/useGetCustomReviewTags'

/** What the organisation wants riders to know about reviews. */
export function Disclaimer() {
  const organizationId = useObserverSelector(() => AuthenticatorHelper.organization?.id)
  const { data } = useGetAppSettings(organizationId)
  const { riderLanguage, defaultLanguage } = getReviewLanguages()
  const texts = data?.reviewDisclaimer
  const text = texts?.[riderLanguage] || texts?.[defaultLanguage]
  return text ? (
    <Text variant="bodySmall" color="contentSecondary">
      {text}
    </Text>
  ) : null
}
