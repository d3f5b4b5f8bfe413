import { RiderAppAccountListItem } from '@quillon/api-client/vocabulary/riderAppSettings'
import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

import { Constants } from '@/app-core/configuration/Constants'
import { routeTo } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { WebViewHelper } from '@/app-core/web-view/WebViewHelper'
import { st } from '@/locales'

import type { SettingsEntry } from './SettingsItem'

export const buildGuideEntry = (title: string): SettingsEntry => ({
  id: RiderAppAccountListItem.RiderGuide,
  title,
  icon: 'exclamation-circle',
  onPress: () => routeTo('Onboarding', { params: {} }),
})

export const buildPageEntry = (id: string, title: string, uri: string): SettingsEntry => ({
  id,
  title,
  icon: 'globe',
  onPress: () => WebViewHelper.handleLink({ uri }),
})

/** The organisation's questions and answers, and the form where one agency takes comments. */
export function buildOrganizationPages(faqTitle: string): SettingsEntry[] {
  const { information, contactMetro } = st.screens.help
  const isBrellport = AuthenticatorHelper.hasFeatureFlag(
    FeatureFlag.BrellportHardcodedRiderDescriptions,
  )
  const pages = [
    {
      id: RiderAppAccountListItem.FAQ,
      title: isBrellport ? information() : faqTitle,
      uri: AuthenticatorHelper.organization?.faqUrl,
    },
    {
      id: RiderAppAccountListItem.FeedbackMetro,
      title: contactMetro(),
      uri: isBrellport ? Constants.COMMENTS_FORM : undefined,
    },
  ]
  return pages.flatMap(({ id, title, uri }) => (uri ? buildPageEntry(id, title, uri) : []))
}
