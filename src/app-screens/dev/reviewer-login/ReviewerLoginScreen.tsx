import { router } from 'expo-router'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import type { LinkedOrganization } from '@quillon/api-client/records/mobileApp'

import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Logger } from '@/app-core/logging/Logger'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { column } from '@/design-system/layout/column'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { Text } from '@/design-system/text/Text'
import { showAlert } from '@/device/alert'
import { st } from '@/locales'

import { DeveloperReviewerLoginForm } from './DeveloperReviewerLoginForm'
import { loginReviewer, type Credentials } from './loginReviewer'

const texts = st.screens.developerReviewerLogin

/** Lets the reviewers of app stores in with a name and a password. */
export const ReviewerLoginScreen = observer(function ReviewerLoginScreen() {
  const [isLoading, setLoading] = useState(false)

  async function enter(credentials: Credentials) {
    const [organization] = AuthenticatorHelper.globalApp?.linkedOrganizations ?? []
    if (!organization) {
      showAlert('No organization was linked to the app')
      return
    }
    setLoading(true)
    try {
      await loginReviewer(organization, credentials)
      await loadAccount(organization)
    } catch (error) {
      showAlert('Login failed', ErrorHelper.getMessage(error, 'Failed to login reviewer'))
    } finally {
      setLoading(false)
    }
  }

  return (
    <LargeTitleScrollView isDismissible title={texts.title()}>
      <View style={styles.content}>
        <Text>{texts.description()}</Text>
        <DeveloperReviewerLoginForm isLoading={isLoading} handlePressConfirm={enter} />
      </View>
    </LargeTitleScrollView>
  )
})

/** Never fails: the reviewer is signed in by now, whatever fails to load. */
async function loadAccount({ id }: LinkedOrganization) {
  try {
    const rider = await AuthenticatorHelper.fetchUserData()
    await AuthenticatorHelper.fetchOrganizationData(id)
    await AuthenticatorHelper.refreshSessionStores()
    router.replace(AuthenticatorHelper.isFullUser(rider) ? '/' : '/auth/profile')
  } catch (error) {
    Logger.warn('Reviewer post-login failed', { error })
    showAlert('Post-login failed', ErrorHelper.getMessage(error, 'Failed to load account data'))
  }
}

const styles = StyleSheet.create({
  content: { ...column, gap: 24, paddingTop: 16 },
})
