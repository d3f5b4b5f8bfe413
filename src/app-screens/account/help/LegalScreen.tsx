import { useQuery } from '@tanstack/react-query'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { WebViewHelper } from '@/app-core/web-view/WebViewHelper'
import { TAVRO_PRIVACY_POLICY, TAVRO_TERMS_OF_USE } from '@/app-screens/terms/rules/defaultTerms'
import { RetryButton } from '@/design-system/states/RetryButton'
import { Spinner } from '@/design-system/states/Spinner'
import { st } from '@/locales'

import type { SettingsEntry } from '../list/SettingsItem'
import { SettingsSectionList } from '../list/SettingsSectionList'

/** What the rider has agreed to, as it stands now. */
export const LegalScreen = observer(function LegalScreen() {
  const organizationId = AuthenticatorHelper.organization?.id ?? ''
  const { data, error, isPaused, isFetching, refetch } = useQuery({
    queryKey: ['terms', organizationId],
    queryFn: () => ApiClientBuilder.build().public.getTerms({ organizationId }),
    enabled: organizationId !== '',
    gcTime: 0,
  })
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
      ListEmptyComponent={
        error || isPaused ? (
          <View style={styles.failed}>
            <RetryButton isLoading={isFetching && !isPaused} onRetryPress={() => void refetch()} />
          </View>
        ) : (
          <Spinner size="large" style={styles.spinner} />
        )
      }
    />
  )
})

const buildEntry = (id: string, title: string, uri: string): SettingsEntry => ({
  id,
  title,
  onPress: () => WebViewHelper.handleLink({ uri }),
})

const styles = StyleSheet.create({
  failed: { paddingVertical: 64 },
  spinner: { padding: 64 },
})
