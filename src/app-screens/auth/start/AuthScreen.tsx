import * as SplashScreen from 'expo-splash-screen'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

import { Constants } from '@/app-core/configuration/Constants'
import { routeTo } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { DeveloperMenuTouchable } from '@/app-screens/dev'
import { LoginTerms } from '@/app-screens/terms'
import { ScreenNameHint } from '@/design-system/accessibility/ScreenNameHint'
import { NavigationScreenHeaderButton } from '@/design-system/headers/NavigationScreenHeaderButton'
import { EditionLogo } from '@/design-system/images/EditionLogo'
import { column } from '@/design-system/layout/column'
import { ScrollingPage } from '@/design-system/layout/Page'
import { RetryButton } from '@/design-system/states/RetryButton'
import { Spinner } from '@/design-system/states/Spinner'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { LoginButtons } from './LoginButtons'
import { useSsoLogin } from './useSsoLogin'
import { useAuthScreen } from '../AuthScreenProvider'
import { usePreLoginChecks } from '../queries/usePreLoginChecks'

/** The start of a sign-in to the chosen organisation. */
export const AuthScreen = observer(function AuthScreen() {
  const { organization } = useAuthScreen()
  const { isLoading, isConnected, isRetrying, updateAppAndLogout } = usePreLoginChecks()
  const signInBySso = useSsoLogin()
  const canChooseAgain = (AuthenticatorHelper.globalApp?.linkedOrganizations.length ?? 0) > 1
  const goToPhoneNumber = () => routeTo('AuthPhoneNumber')

  return (
    <ScrollingPage
      onLayout={() => void SplashScreen.hideAsync()}
      style={styles.screen}
      contentContainerStyle={styles.page}
    >
      <ScreenNameHint name={organization.name} />
      <View style={styles.header}>
        {canChooseAgain && <NavigationScreenHeaderButton buttonStyle={styles.transparent} />}
      </View>
      <View style={styles.content}>
        <DeveloperMenuTouchable>
          <EditionLogo />
        </DeveloperMenuTouchable>
        <View>
          {isLoading && <Spinner />}
          {!isLoading && isConnected && (
            <>
              <LoginTerms terms={organization} />
              <LoginButtons
                authType={Constants.AUTH_TYPE}
                preventNewSignups={organization.preventNewSignups}
                handleSsoLoginPress={(setBusy) => void signInBySso(setBusy)}
                handleLoginPress={goToPhoneNumber}
                handleRegisterPress={goToPhoneNumber}
              />
            </>
          )}
          {!isLoading && !isConnected && (
            <RetryButton isLoading={isRetrying} onRetryPress={updateAppAndLogout} />
          )}
        </View>
      </View>
    </ScrollingPage>
  )
})

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemeColors.backgroundSecondary },
  page: { flexGrow: 1 },
  header: { minHeight: 44, alignItems: 'flex-start' },
  transparent: { backgroundColor: 'transparent' },
  content: { ...column, flexGrow: 1, justifyContent: 'space-between', gap: 32 },
})
