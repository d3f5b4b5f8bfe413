import type { ComponentProps } from 'react'

import { ProfileEditScreen } from './ProfileEditScreen'

type Props = Pick<ComponentProps<typeof ProfileEditScreen>, 'allowNotifications'>

/** The last step of a sign-in, for riders whose profile lacks something. */
export const ProfileStep = ({ allowNotifications }: Props) => (
  <ProfileEditScreen isOnboarding allowNotifications={allowNotifications} />
)
