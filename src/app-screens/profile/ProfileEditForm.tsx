/*
 * Shows the rider's picture above the form and saves both in one update. UserForm collects the
 * values and hands them to save, which adds the photo and a refusal of notifications. After a
 * success the rider sees a confirmation and is led on; after a failure the form stays as it is.
 */
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { StyleSheet, View, type ScrollView } from 'react-native'

import type { PickedFile } from '@quillon/api-client/client/pickedFile'
import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Logger } from '@/app-core/logging/Logger'
import { dismissTo, routeBack } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { TextButton } from '@/design-system/buttons/TextButton'
import { showConfirmation } from '@/design-system/confirmation/showConfirmation'
import { ProfileImage } from '@/design-system/images/ProfileImage'
import { column } from '@/design-system/layout/column'
import { useLeadOn } from '@/design-system/screen/useIsOpen'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { st } from '@/locales'

import { useRiderMe } from './queries/useRiderMe'
import { UserMeHelper } from './queries/UserMeHelper'
import { UserForm, type ProfileValues } from './UserForm'

const texts = st.screens.setProfile

type Props = {
  /** The picture that the rider has just chosen. */
  image: string | null
  onProfileImagePress: () => void
  /**
   * Asked for only when the form is saved, so it gives the picture chosen last, or undefined if
   * none was.
   */
  getPhotoData: () => PickedFile | undefined
  allowNotifications?: boolean
  isOnboarding?: boolean
}

export const ProfileEditForm = observer(function ProfileEditForm({
  image,
  onProfileImagePress,
  getPhotoData,
  allowNotifications,
  isOnboarding = false,
}: Props) {
  const page = useRef<ScrollView>(null)
  const leadOn = useLeadOn()
  const { data: rider } = useRiderMe()
  const isPhotoLocked = AuthenticatorHelper.hasFeatureFlag(FeatureFlag.DisableRiderAppPhotoEditing)

  // Undefined means not asked and changes nothing, since spreading `false` adds no keys. An answer
  // of false adds an empty notificationPreference, spread last so that it wins over the form's
  // values.
  async function save(values: ProfileValues) {
    // Only a rider who was asked can have said no.
    const withdrawn = allowNotifications === false && { notificationPreference: [] }
    // The error ends here with an alert, and the early return keeps the rider on the page to try
    // again.
    try {
      await UserMeHelper.updateUserProfile({ ...values, ...withdrawn }, getPhotoData())
    } catch (error) {
      Logger.error('Error while updating profile', { error })
      ErrorHelper.displayErrorAlert(error)
      return
    }
    await showConfirmation({ text: texts.confirmation() })
    // The rider may have left while the profile was saved or confirmed. Going through leadOn keeps
    // a late step back from closing the screen they went to.
    leadOn(() => (isOnboarding ? dismissTo('Home') : routeBack()))
  }

  // A chosen image is laid over a copy of the rider for display only; the record keeps its photo
  // until the save. A locked photo still shows, just without the button to change it.
  return (
    <LargeTitleScrollView
      ref={page}
      title={texts.title()}
      isDismissible={!isOnboarding}
      scrollViewProps={{ contentContainerStyle: styles.content }}
      largeTitleStyle={styles.title}
    >
      {rider && (
        <View style={styles.picture}>
          <ProfileImage
            user={image ? { ...rider, photoUrl: image } : rider}
            height={80}
            iconSize={24}
          />
          {!isPhotoLocked && (
            <TextButton
              role="button"
              text={texts.buttonText()}
              textVariant="interactive"
              textStyle={styles.photoText}
              onPress={onProfileImagePress}
            />
          )}
        </View>
      )}
      <UserForm
        onSubmit={save}
        scrollToTop={() => page.current?.scrollTo({ y: 0, animated: true })}
      />
    </LargeTitleScrollView>
  )
})

const styles = StyleSheet.create({
  content: { ...column, maxWidth: 600 },
  title: { paddingHorizontal: 0 },
  picture: { alignItems: 'center', gap: 16, marginTop: 16, marginBottom: 24 },
  photoText: { textAlign: 'center' },
})
