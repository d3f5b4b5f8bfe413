import { useQuery } from '@tanstack/react-query'

import type { CustomReviewTag } from '@quillon/api-client/records/review'
import { Resources } from '@quillon/api-client/vocabulary/resources'
import { CustomReviewTagType } from '@quillon/api-client/vocabulary/review'
import { getTranslationFromEnum } from '@quillon/localization/messages'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { StaleTime } from '@/app-core/queries/StaleTime'
import { untilAnswered } from '@/app-core/queries/untilAnswered'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { st } from '@/locales'
import { LanguageHelper } from '@/locales/LanguageHelper'

import type { ReviewTagConfiguration, ReviewTagOption } from '../rules/reviewRules'

/** The languages of who writes a review and of who reads it. */
export function getReviewLanguages() {
  const defaultLanguage = AuthenticatorHelper.organization?.defaultLanguage ?? 'en'
  return { riderLanguage: LanguageHelper.getCurrentLanguageCode(), defaultLanguage }
}

/** The reasons that the organisation offers for a good and for a bad review. */
export function useGetCustomReviewTags() {
  const { riderLanguage, defaultLanguage } = getReviewLanguages()
  return useQuery({
    queryKey: [Resources.CustomReviewTags, riderLanguage, defaultLanguage],
    async queryFn(): Promise<ReviewTagConfiguration> {
      const { customReviewTags } = ApiClientBuilder.build()
      const { data } = await customReviewTags.list({}, true)
      const tags = data
        .map((tag) => withTexts(tag, riderLanguage, defaultLanguage))
        .sort((a, b) => a.order.localeCompare(b.order))
      return {
        positiveTags: tags.filter(({ type }) => type === CustomReviewTagType.Positive),
        negativeTags: tags.filter(({ type }) => type === CustomReviewTagType.Negative),
      }
    },
    staleTime: StaleTime.VERY_SHORT_TERM,
    ...untilAnswered(),
  })
}

function withTexts(tag: CustomReviewTag, rider: string, organization: string): ReviewTagOption {
  const textIn = (lng: string) =>
    tag.labels[lng] || getTranslationFromEnum(tag.key, st.enums.tagType, { lng })
  const defaultLanguageTag = textIn(organization) ?? ''
  return { ...tag, defaultLanguageTag, riderLanguageTag: textIn(rider) ?? defaultLanguageTag }
}
