import { StyleSheet, View } from 'react-native'

import { SentryHelper } from '@/app-core/logging/SentryHelper'
import { routeTo } from '@/app-core/routing/navigation'
import { ListItemButton } from '@/design-system/rows/ListItemButton'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { OsType, platformKind } from '@/device/platform-kind'
import { st } from '@/locales'

import { VersionFooter } from '../VersionFooter'

const reportTestError = () =>
  SentryHelper.captureCrash(
    new Error('This is an unhandled test error triggered from Developer Menu'),
  )

/** For the people who make, test and review the app. */
export function DeveloperMenuScreen() {
  const { developerMenu, developerHostSelect, developerReviewerLogin } = st.screens
  return (
    <LargeTitleScrollView isDismissible title={developerMenu.title()}>
      <View style={styles.content}>
        <View>
          <ListItemButton
            id="host-select"
            title={developerHostSelect.title()}
            onPress={() => routeTo('HostSelect')}
          />
          {platformKind !== OsType.Web && (
            <ListItemButton
              id="reviewer-login"
              title={developerReviewerLogin.title()}
              onPress={() => routeTo('ReviewerLogin')}
            />
          )}
          <ListItemButton
            id="trigger-error"
            title={developerMenu.triggerUnhandledError()}
            subtitle={developerMenu.triggerUnhandledErrorDescription()}
            onLongPress={reportTestError}
          />
        </View>
        <VersionFooter />
      </View>
    </LargeTitleScrollView>
  )
}

const styles = StyleSheet.create({ content: { gap: 16 } })
