import { ErrorHelper } from '@/app-core/errors/ErrorHelper'

import { usePhotoChoice } from './photo/usePhotoChoice'
import { ProfileEditForm } from './ProfileEditForm'
import { useNavigationPreventBackButton } from './useNavigationPreventBackButton'

type Props = {
  /** Completes a sign-in: the rider can't go back from here. */
  isOnboarding?: boolean
  /** The rider's answer when asked about messages; absent when nobody asked. */
  allowNotifications?: boolean
}

/** The rider's own profile. */
export function ProfileEditScreen({ isOnboarding = false, allowNotifications }: Props) {
  const { image, choose } = usePhotoChoice()
  useNavigationPreventBackButton(isOnboarding)

  return (
    <ProfileEditForm
      image={image}
      onProfileImagePress={() => void choose().catch(ErrorHelper.displayErrorAlert)}
      getPhotoData={() => (image ? asUpload(image) : undefined)}
      isOnboarding={isOnboarding}
      allowNotifications={allowNotifications}
    />
  )
}

const asUpload = (uri: string) => ({
  uri,
  path: uri,
  name: 'photo.jpg',
  // What the platform's upload is known to take; it looks into the file itself.
  type: 'multipart/form-data',
})
