import { useQuery } from '@tanstack/react-query'
import { observer } from 'mobx-react-lite'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { WebViewHelper } from '@/app-core/web-view/WebViewHelper'
import { TAVRO_PRIVACY_POLICY, TAVRO_TERMS_OF_USE } from '@/app-screens/terms/rules/defaultTerms'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { st } from '@/locales'

import type { SettingsEntry } from '../list/SettingsItem'
import { SettingsSectionList } from '../list/SettingsSectionList'

/** What the rider has agreed to, as it stands now. */
export const LegalScreen = observer(function LegalScreen() {
  const organizationId = AuthenticatorHelper.organization?.id ?? ''
  const query = useQuery({
    queryKey: ['terms', organizationId],
    queryFn: () => ApiClientBuilder.build().public.getTerms({ organizationId }),
    enabled: organizationId !== '',
    gcTime: 0,
  })
  const { data } = query
  const texts = st.screens.legal
  const pages = data && [
    // An organisation may lack either page; riders agreed to the maker's then.
    buildEntry('terms', texts.termsOfUse(), data.termsOfUseUrl || TAVRO_TERMS_OF_USE),
    buildEntry('privacy', texts.privacyPolicy(), data.privacyPolicyUrl || TAVRO_PRIVACY_POLICY),
  ]
  return (
    <SettingsSectionList
      title={st.screens.account.legal()}
      sections={pages ? [{ data: pages }] : []}
      ListEmptyComponent={<LoadedContent query={query} />}
    />
  )
})

const buildEntry = (id: string, title: string, uri: string): SettingsEntry => ({
  id,
  title,
  onPress: () => WebViewHelper.handleLink({ uri }),
})
