import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { useGetRepresenteeQuery } from '@/app-screens/plan-trip/queries/useGetRepresenteeQuery'
import { ProfileImage } from '@/design-system/images/ProfileImage'
import { UserNameFormatter } from '@/design-system/text/UserNameFormatter'
import { st } from '@/locales'

import { BaseTripAttribute } from './BaseTripAttribute'

/** For whom the trip is, when the rider has booked it for somebody else. */
export function RepresenteeAttribute({ riderId }: { riderId: string }) {
  const isForOther = riderId !== AuthenticatorHelper.rider?.id
  const { data: representee } = useGetRepresenteeQuery(isForOther ? riderId : null)
  if (!representee) return null
  const name =
    UserNameFormatter.formatUserName(representee) ||
    representee.phoneNumber ||
    representee.email ||
    st.common.unknownUser()
  return (
    <BaseTripAttribute label={st.screens.journey.forRepresentee({ name })}>
      <ProfileImage user={representee} height={32} />
    </BaseTripAttribute>
  )
}
