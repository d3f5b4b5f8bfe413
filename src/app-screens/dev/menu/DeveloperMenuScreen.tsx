import { StyleSheet, View } from 'react-native'

import { SentryHelper } from '@/app-core/logging/SentryHelper'
import { routeTo } from '@/app-core/routing/navigation'
import { VersionFooter } from '@/app-screens/account'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { ListItemButton } from '@/design-system/rows/ListItemButton'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { OsType, platformKind } from '@/device/platform-kind'
import { st } from '@/locales'

const reportTestError = () =>
  SentryHelper.captureCrash(
    new Error('This is an unhandled test error triggered from Developer Menu'),
  )

const leadsOn = <GlyphIconWrapper icon="chevron-right" />

/** For the people who make, test and review the app. */
export function DeveloperMenuScreen() {
  const { developerMenu, developerHostSelect, developerReviewerLogin } = st.screens
  return (
    <LargeTitleScrollView isDismissible title={developerMenu.title()}>
      <View style={styles.content}>
        <View style={styles.rows}>
          <ListItemButton
            id="host-select"
            title={developerHostSelect.title()}
            rightSlot={leadsOn}
            buttonStyle={styles.row}
            onPress={() => routeTo('HostSelect')}
          />
          {platformKind !== OsType.Web && (
            <ListItemButton
              id="reviewer-login"
              title={developerReviewerLogin.title()}
              rightSlot={leadsOn}
              buttonStyle={styles.row}
              onPress={() => routeTo('ReviewerLogin')}
            />
          )}
          <ListItemButton
            id="trigger-error"
            title={developerMenu.triggerUnhandledError()}
            subtitle={developerMenu.triggerUnhandledErrorDescription()}
            onLongPress={reportTestError}
            buttonStyle={styles.row}
          />
        </View>
        <VersionFooter />
      </View>
    </LargeTitleScrollView>
  )
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 16, paddingHorizontal: 16 },
  rows: { gap: 8 },
  row: { borderRadius: 12 },
})
