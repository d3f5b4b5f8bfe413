import * as SplashScreen from 'expo-splash-screen'
import { observer } from 'mobx-react-lite'
import { useMemo, useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { usePreLoginChecks } from '@/app-screens/auth/queries/usePreLoginChecks'
import { LoginTerms } from '@/app-screens/terms'
import { TextField } from '@/design-system/fields/TextField'
import { InputIcon } from '@/design-system/inputs/InputIcon'
import { AboveKeyboard } from '@/design-system/layout/AboveKeyboard'
import { column } from '@/design-system/layout/column'
import { ScrollingPage } from '@/design-system/layout/Page'
import { RetryButton } from '@/design-system/states/RetryButton'
import { Spinner } from '@/design-system/states/Spinner'
import { Heading } from '@/design-system/text/Heading'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { useFontScale } from '@/device/font-scale'
import { st } from '@/locales'

import { EmptyState } from './EmptyState'
import { ListFooterComponent } from './ListFooterComponent'
import { OrganizationRow } from './OrganizationRow'
import { buildOrganizationSearch } from './rules/buildOrganizationSearch'
import { useAutoChoice } from './useAutoChoice'
import { useOrganizationChoice } from './useOrganizationChoice'

/** The first screen of a rider who isn't signed in. An edition with one organisation skips it. */
export const SelectOrganizationScreen = observer(function SelectOrganizationScreen() {
  const { isLoading, isConnected, isSignedOut, isRetrying, updateAppAndLogout } =
    usePreLoginChecks()
  const { choose, enteredId } = useOrganizationChoice()
  const organizations = useFirstList(AuthenticatorHelper.globalApp?.linkedOrganizations)
  const [query, setQuery] = useState('')
  const isEnlarged = useFontScale() > 1.3
  const search = useMemo(() => buildOrganizationSearch(organizations ?? []), [organizations])

  const isSkipped = useAutoChoice({ organizations, isReady: isSignedOut, choose })
  const logins = AuthenticatorHelper.getOrgLoginDataList()
  const terms = AuthenticatorHelper.globalApp?.terms ?? {}
  return (
    <AboveKeyboard onLayout={() => void SplashScreen.hideAsync()} style={styles.screen}>
      {isLoading || isSkipped ? (
        <Spinner style={styles.spinner} />
      ) : (
        <FlatList
          data={isConnected ? search(query) : []}
          extraData={[enteredId, logins]}
          keyExtractor={({ id }) => id}
          keyboardShouldPersistTaps="handled"
          renderScrollComponent={(props) => <ScrollingPage {...props} />}
          contentContainerStyle={styles.content}
          ListHeaderComponent={
            <>
              <Heading variant="headingSmall">
                {st.screens.login.multiOrganizationSelectionQuestion()}
              </Heading>
              <View style={styles.search}>
                <TextField
                  // Enlarged, the words would be cut within the field.
                  hideLabel={!isEnlarged}
                  label={st.screens.login.search.placeholder()}
                  placeholder={isEnlarged ? undefined : st.screens.login.search.placeholder()}
                  leftSlot={
                    <InputIcon icon="search" isInputInteractive={false} style={styles.searchIcon} />
                  }
                  value={query}
                  onChange={setQuery}
                />
              </View>
              <LoginTerms terms={terms} containerStyle={styles.terms} />
            </>
          }
          ListEmptyComponent={
            isConnected ? (
              <EmptyState />
            ) : (
              <RetryButton isLoading={isRetrying} onRetryPress={updateAppAndLogout} />
            )
          }
          ListFooterComponent={
            isConnected ? (
              <ListFooterComponent organizations={organizations ?? []} terms={terms} />
            ) : null
          }
          renderItem={({ item }) => (
            <OrganizationRow
              organization={item}
              isLoggedIn={logins.some(({ organizationId }) => organizationId === item.id)}
              isEntering={item.id === enteredId}
              onPress={() => void choose(item)}
            />
          )}
        />
      )}
    </AboveKeyboard>
  )
})

/** The list as it first came: rows must not move under a finger that is about to press. */
function useFirstList<Item>(list: Item[] | undefined) {
  const [first, setFirst] = useState(list)
  if (!first && list) setFirst(list)
  return first
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemeColors.backgroundSecondary },
  spinner: { flex: 1 },
  content: { ...column, flexGrow: 1, gap: 8, maxWidth: 600 },
  search: { marginTop: 16 },
  searchIcon: { alignItems: 'center' },
  terms: { justifyContent: 'flex-start', marginVertical: 16 },
})
